/*
 * Ties a button's look to whether this component is enabled. SetInteractable switches the
 * component on or off, and the enable and disable callbacks go through SetState, which keeps the
 * button and both layouts in step.
 */
namespace Vortane.Core.UI;

/// <summary>A button with two looks, for enabled and disabled.</summary>
public sealed class SwitchableButton : Component, IInteractable
{
    [Authored] public SceneObject ActiveLayout = null!;
    [Authored] public SceneObject InactiveLayout = null!;

    [Authored, Fill(From.Own)] private Button _button = null!;

    [field: Authored] public SceneEvent<bool> Switched { get; set; } = new();

    public void SetInteractable(bool interactable)
    {
        if (interactable)
            Enable();
        else
            Disable();
    }

    protected override void OnEnabled() => SetState(true);

    protected override void OnDisabled() => SetState(false);

    private void SetState(bool isActive)
    {
        _button.Interactable = isActive;
        ActiveLayout.Active = isActive;
        InactiveLayout.Active = !isActive;
        // Raised last, so listeners find the button and both layouts already switched.
        Switched.Invoke(isActive);
    }
}
