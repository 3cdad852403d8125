/*
 * Keeps one window and one panel for all tooltips, both copied in WhenCreated. The panel is a
 * child of the window, so switching the window shows or hides both. Show and a press on the window
 * both go through Hide, which keeps the subscription and the active state in step.
 */
namespace Vortane.Core.UI;

/// <inheritdoc cref="ITooltipService"/>
public sealed class UITooltipService : SceneComponent, ITooltipService
{
    [Authored] private UITooltipWindow _windowTemplate = null!;
    [Authored] private UITooltipPanel _panelTemplate = null!;

    private UITooltipWindow _windowInstance = null!;
    private UITooltipPanel _panel = null!;

    public void Show(ITooltipData data, ITooltipTarget target)
    {
        // Removes the earlier subscription, so OnClicked is never added twice, and closes the old
        // tooltip even if the new one has nothing to show.
        Hide();
        if (string.IsNullOrEmpty(data.Title) && string.IsNullOrEmpty(data.Description) || !target.TargetRect.Exists())
            return;
        _windowInstance.Clicked += OnClicked;
        _windowInstance.SceneObject.Active = true;
        _panel.Init(data, target, _windowInstance.Rect);
    }

    public void Hide()
    {
        _windowInstance.Clicked -= OnClicked;
        _windowInstance.SceneObject.Active = false;
    }

    protected override void WhenCreated()
    {
        _windowInstance = World.Copy(_windowTemplate, Transform);
        _panel = World.Copy(_panelTemplate, _windowInstance.Transform);
        _windowInstance.SceneObject.Active = false;
    }

    private void OnClicked(Vector2 position) => Hide();
}
