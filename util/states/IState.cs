namespace Corestone.Runtime.FSM;

/// <summary>
/// A state of the game. To go on it enters the next one from inside its own entry and awaits that; it is then left
/// while its entry is still pending.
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
