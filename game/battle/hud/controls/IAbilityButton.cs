namespace Vortane.Core.UI.Input;

/// <summary>The button of an ability.</summary>
public interface IAbilityButton : IEnabling
{
    /// <summary>Pressed, and the server has not answered yet.</summary>
    bool IsBlocked { get; }

    /// <summary>None: it does not tell what the ability would set off.</summary>
    AbilityButtonDetonation? Detonation { get; }

    /// <summary>None: once pressed, the ability is cast.</summary>
    AbilityButtonCancellable? Cancellable { get; }

    void SetIcon(Sprite? icon);

    void StartCooldown(TimeSpan cooldown);

    void StopCooldown();

    void BlockButton();
}
