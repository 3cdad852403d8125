namespace Corestone.Runtime.FSM;

/// <summary>
/// Changes the state of the game: awaits the exit of the present state, sets the new one and awaits its entry. Any
/// state may follow any other. Failures are logged and thrown. If the entry of a state is cancelled after the state was
/// left, this is thrown, but not logged.
/// </summary>
public interface IStateMachine
{
    Task EnterAsync(IState state);

    Task EnterAsync<TArg>(IState<TArg> state, TArg arg);

    /// <summary>Creates a state with the services that its constructor asks for, and enters it.</summary>
    Task EnterAsync<TState>() where TState : IState;

    /// <inheritdoc cref="EnterAsync{TState}()"/>
    Task EnterAsync<TState, TArg>(TArg arg) where TState : IState<TArg>;
}
