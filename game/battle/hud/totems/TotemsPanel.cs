namespace Vortane.Core.UI.Hud.TotemPanel;

/// <inheritdoc cref="ITotemsPanel"/>
public sealed class TotemsPanel : SceneComponent, ITotemsPanel
{
    private readonly Dictionary<ITotem, TotemsPanelItem> _items = [];

    [Authored, Fill(From.Own | From.Children, inactive: true)] public TotemsPanelItemPool Pool = null!;

    public void TrackTotemHp(ITotem totem)
    {
        if (_items.ContainsKey(totem))
            return;
        var item = Pool.Get();
        _items.Add(totem, item);
        item.SetTotem(totem);
        item.SmoothActivator.Activate();
        item.RisingAnimation.Show();
    }

    public void UntrackTotemHp(ITotem totem)
    {
        // At the end of a battle the interface may have been destroyed first.
        if (!_items.Remove(totem, out var item) || !item.Exists())
            return;
        item.RemoveTotem();
        item.RisingAnimation.Hide();
        // The fade also ends when the panel is hidden.
        item.SmoothActivator.Deactivate(onComplete: () => Pool.Release(item));
    }
}
