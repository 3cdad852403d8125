namespace Corestone.Runtime.FSM;

/// <summary>The present state, shared by all state machines over it.</summary>
public interface IStateMachineStorage
{
    /// <summary>Null until the first state is entered, never again after that.</summary>
    [DisallowNull]
    IExitableState? CurrentState { get; set; }

    /// <summary>Raised with the new state before its entry runs.</summary>
    event Action<IExitableState>? CurrentStateChanged;
}
