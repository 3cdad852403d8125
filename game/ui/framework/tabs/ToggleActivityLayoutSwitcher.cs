namespace Vortane.Core.UI.Tab;

/// <summary>Gives a toggle two looks.</summary>
public sealed class ToggleActivityLayoutSwitcher : SceneComponent
{
    /// <summary>The one on the same object unless it is set.</summary>
    [Authored] private Toggle? _toggle;

    [Authored] private SceneObject _activeLayout = null!;
    [Authored] private SceneObject _inactiveLayout = null!;

    protected override void WhenStarted()
    {
        _toggle ??= Get<Toggle>() ?? throw new InvalidOperationException($"{this} needs a {nameof(Toggle)} on its object.");
        _toggle.ValueChanged.Add(Apply);
        Apply(_toggle);
    }

    private void Apply(Toggle toggle)
    {
        _activeLayout.Active = toggle.IsActive;
        _inactiveLayout.Active = !toggle.IsActive;
    }
}
