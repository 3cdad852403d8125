namespace Corestone.Runtime.FSM;

/// <summary>
/// A state of the game. It leads to the next state by entering that one during its own entry and awaiting it. Therefore
/// it is left while its own entry is still running.
/// </summary>
public interface IState : IExitableState
{
    Task EnterAsync();
}

/// <inheritdoc cref="IState"/>
public interface IState<in TArg> : IExitableState
{
    Task EnterAsync(TArg arg);
}
