/*
 * Shows an ability as ready, cooling down or blocked, and leaves the countdown and the looks to
 * CooldownableButton. IsBlocked is set by BlockButton and cleared by StartCooldown and
 * StopCooldown, so one of these has to follow a block.
 */
namespace Vortane.Core.UI.Input;

/// <inheritdoc cref="IAbilityButton"/>
public sealed class AbilityButton : HudButton, IAbilityButton
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private CooldownableButton _cooldownableButton = null!;
    [Authored, Fill(From.Children, inactive: true)] private Image[] _iconComponents = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AbilityButtonDetonation? _detonation;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AbilityButtonCancellable? _cancellable;

    public bool IsBlocked { get; private set; }

    public AbilityButtonDetonation? Detonation => _detonation;

    public AbilityButtonCancellable? Cancellable => _cancellable;

    public void SetIcon(Sprite? icon)
    {
        foreach (var image in _iconComponents)
            image.Sprite = icon;
    }

    public void StartCooldown(TimeSpan cooldown)
    {
        IsBlocked = false;
        _cooldownableButton.StartCooldown(cooldown);
    }

    public void StopCooldown()
    {
        IsBlocked = false;
        _cooldownableButton.StopCooldown();
    }

    /// <summary>
    /// No countdown runs during a block, so it does not end by itself. It also resets the elapsed
    /// time, so the cooldown after it fills from zero.
    /// </summary>
    public void BlockButton()
    {
        IsBlocked = true;
        _cooldownableButton.StartInfiniteCooldown();
    }
}
