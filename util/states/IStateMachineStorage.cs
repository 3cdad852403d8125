namespace Corestone.Runtime.FSM;

/// <summary>The present state, shared by all state machines that use this storage.</summary>
public interface IStateMachineStorage
{
    /// <summary>Only null until the first state is entered.</summary>
    [DisallowNull]
    IExitableState? CurrentState { get; set; }

    /// <summary>Raised with the new state, before its entry begins.</summary>
    event Action<IExitableState>? CurrentStateChanged;
}
