namespace Corestone.Runtime.FSM;

/// <summary>Makes states, a new object each time.</summary>
public interface IStateProvider
{
    TState GetState<TState>() where TState : IExitableState;

    /// <summary>Offers these objects to the state's constructor too, each to a parameter of exactly its own type.</summary>
    TState GetScopedState<TState>(params object[] scopedDependencies) where TState : IExitableState;
}
