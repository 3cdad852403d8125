/*
 * Shows whether the ultimate is ready, with one flag for both the button and its animation. The
 * energy is shown by a separate component that does not touch this flag, so a caller has to update
 * both.
 */
namespace Vortane.Core.UI.Input;

/// <inheritdoc cref="IUltimateButton"/>
public sealed class UltimateButton : HudButton, IUltimateButton
{
    private static readonly int Active = Animator.HashOf("Active");

    [Authored, Fill(From.Own | From.Children, inactive: true)] private Button _button = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Animator _animator = null!;
    [Authored, Fill(From.Children, inactive: true)] private Image[] _iconComponents = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AnimatedEnergyProgress _energyProgress = null!;

    public SceneEvent Clicked => _button.Clicked;

    public IEnergyProgress EnergyProgress => _energyProgress;

    /// <summary>
    /// The same as SetActive, so callers that know only IInteractable drive the animation too.
    /// </summary>
    public void SetInteractable(bool interactable) => SetActive(interactable);

    /// <summary>
    /// Unlike Enable and Disable of the base class, this leaves the button visible.
    /// </summary>
    public void SetActive(bool isActive)
    {
        _button.Interactable = isActive;
        _animator.Set(Active, isActive);
    }

    public void SetIcon(Sprite? icon)
    {
        foreach (var image in _iconComponents)
            image.Sprite = icon;
    }
}
