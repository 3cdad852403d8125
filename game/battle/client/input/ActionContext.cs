namespace Vortane.Core.Systems.Input;

public enum ActionPhase
{
    Started,
    Performed,
    Canceled,
}

/// <summary>What happened to an action; its value and control are in the action itself.</summary>
public readonly record struct ActionContext(InputAction Action, ActionPhase Phase);
