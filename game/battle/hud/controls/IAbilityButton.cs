namespace Vortane.Core.UI.Input;

/// <summary>The button of an ability.</summary>
public interface IAbilityButton : IEnabling
{
    /// <summary>It was pressed, and the server has not answered yet.</summary>
    bool IsBlocked { get; }

    /// <summary>Null if it does not show what the ability would detonate.</summary>
    AbilityButtonDetonation? Detonation { get; }

    /// <summary>Null if the cast can't be cancelled.</summary>
    AbilityButtonCancellable? Cancellable { get; }

    void SetIcon(Sprite? icon);

    void StartCooldown(TimeSpan cooldown);

    void StopCooldown();

    void BlockButton();
}
