namespace Corestone.Runtime.FSM;

/// <summary>Creates a new state at each call.</summary>
public interface IStateProvider
{
    TState GetState<TState>() where TState : IExitableState;

    /// <summary>Creates a state whose constructor can also ask for these objects, each by exactly its own type.</summary>
    TState GetScopedState<TState>(params object[] scopedDependencies) where TState : IExitableState;
}
