namespace Vortane.Core.UI.Tab;

/// <summary>Gives a toggle two looks.</summary>
public sealed class ToggleActivityLayoutSwitcher : SceneComponent
{
    [Authored, Fill(From.Own)] private Toggle _toggle = null!;
    [Authored] private SceneObject _activeLayout = null!;
    [Authored] private SceneObject _inactiveLayout = null!;

    protected override void WhenStarted()
    {
        _toggle.ValueChanged.Add(Apply);
        Apply(_toggle);
    }

    protected override void WhenDestroyed() => _toggle.ValueChanged.Remove(Apply);

    private void Apply(Toggle toggle)
    {
        _activeLayout.Active = toggle.IsActive;
        _inactiveLayout.Active = !toggle.IsActive;
    }
}
