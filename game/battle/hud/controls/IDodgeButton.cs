namespace Vortane.Core.UI.Input;

/// <summary>The button for a dodge, with the stamina for it.</summary>
public interface IDodgeButton : IEnabling, IInteractable
{
    void SetCurrentStamina(float stamina, float maxStamina);

    /// <summary>Sets how many dodges a full bar is enough for.</summary>
    void SetSegments(int value);
}
