/*
 * Adds appearance and disappearance animations to another panel, which does the actual storing and
 * parenting. Add puts the item in first and then animates it, while Remove animates first and
 * takes the item out when the deactivation completes. Until then Contains still finds the item.
 */
namespace Vortane.Core.UI;

/// <inheritdoc/>
public class UIBarPanel<TBar> : IUIBarPanel<TBar> where TBar : IUIBarPanelItem
{
    private readonly IUIPanel<TBar> _panel;

    public UIBarPanel(IUIPanel<TBar> panel)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(panel, nameof(panel));
        _panel = panel;
    }

    public virtual UiRect Transform => _panel.Transform;

    public virtual SceneObject? SceneObject => _panel.SceneObject;

    public virtual void Remove(TBar item, Action removedCallback)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        ThrowHelper.ThrowIfArgumentNullOrDefault(removedCallback, nameof(removedCallback));
        // A destroyed component can't be animated, so the call ends here and removedCallback isn't
        // invoked.
        if (item is SceneComponent component && !component.Exists())
            return;
        item.RisingAnimation.Hide();
        item.SmoothActivator.Deactivate(onComplete: () =>
        {
            _panel.Remove(item);
            removedCallback();
        });
    }

    public virtual void Add(TBar item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        // Comes before the animations: a UIPanel throws here on a duplicate, so nothing has
        // started yet.
        _panel.Add(item);
        item.SmoothActivator.Activate();
        item.RisingAnimation.Show();
    }

    public virtual void Remove(TBar item) => Remove(item, static () => { });

    public virtual bool Contains(TBar item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        return _panel.Contains(item);
    }
}
