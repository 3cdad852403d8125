namespace Corestone.Runtime.FSM;

/// <summary>
/// Leads from one state of the game into another: awaits the exit of the present one, makes the new one the present
/// one and awaits its entry. Any state may follow any other. A failure is logged and thrown. The
/// cancelled entry of a state that has been left is no failure: it is only thrown.
/// </summary>
public interface IStateMachine
{
    Task EnterAsync(IState state);

    Task EnterAsync<TArg>(IState<TArg> state, TArg arg);

    /// <summary>Enters a new object of the type, made with all the services that its constructor asks for.</summary>
    Task EnterAsync<TState>() where TState : IState;

    /// <inheritdoc cref="EnterAsync{TState}()"/>
    Task EnterAsync<TState, TArg>(TArg arg) where TState : IState<TArg>;
}
