/*
 * Shows a reload as a cooldown of its CooldownableButton.
 */
namespace Vortane.Core.UI.Input;

/// <inheritdoc cref="IReloadButton"/>
public sealed class ReloadButton : HudButton, IReloadButton
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private CooldownableButton _button = null!;

    /// <summary>
    /// Lasts only until a reload starts, stops or runs out, since each of these sets the same flag.
    /// </summary>
    public void SetInteractable(bool interactable) => _button.SetInteractable(interactable);

    public void StartReload(TimeSpan cooldown) => _button.StartCooldown(cooldown);

    public void StopReload() => _button.StopCooldown();
}
