namespace Vortane.Core.Systems.Input;

public enum ActionPhase
{
    Started,
    Performed,
    Canceled,
}

/// <summary>What happened to an action; its value and control are the action's own.</summary>
public readonly record struct ActionContext(InputAction Action, ActionPhase Phase);
