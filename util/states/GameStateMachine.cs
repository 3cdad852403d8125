/*
 * Moves the game between states; the current one is kept in the storage. The public overloads all
 * end in the private EnterAsync, which exits the old state, stores the new one and awaits its
 * entry. These calls can nest: a state that enters its successor is still in its own entry while
 * the inner call exits it.
 */
using Engine;

namespace Corestone.Runtime.FSM;

/// <inheritdoc/>
public class GameStateMachine(IStateMachineStorage storage, IStateProvider stateProvider) : IStateMachine
{
    private readonly IStateMachineStorage _storage = storage;
    private readonly IStateProvider _stateProvider = stateProvider;

    [DisallowNull]
    private IExitableState? CurrentState
    {
        get => _storage.CurrentState;
        set => _storage.CurrentState = value;
    }

    public virtual Task EnterAsync(IState state) => EnterAsync(state, state.EnterAsync);

    public virtual Task EnterAsync<TArg>(IState<TArg> state, TArg arg) => EnterAsync(state, () => state.EnterAsync(arg));

    /// <summary>
    /// The new state is created before the current one is left, so if that fails, the current one
    /// stays.
    /// </summary>
    public virtual Task EnterAsync<TState>() where TState : IState => EnterAsync(_stateProvider.GetState<TState>());

    public virtual Task EnterAsync<TState, TArg>(TArg arg) where TState : IState<TArg> =>
        EnterAsync(_stateProvider.GetState<TState>(), arg);

    private async Task EnterAsync(IExitableState state, Func<Task> enter)
    {
        // If the exit fails, the old state stays current and the new one isn't entered.
        await ExitCurrentStateAsync();
        try
        {
            // Set before the entry, because a nested call during the entry must find this state to
            // exit it.
            CurrentState = state;
            await enter();
        }
        catch (Exception failure) when (failure is not OperationCanceledException || CurrentState == state)
        {
            // A cancellation gets here only while this state is still current. If A has entered B
            // and A's entry is then cancelled, CurrentState is B, so it passes on unlogged.
            LogFailure($"An exception occured while trying to enter the state of type '{state.GetType().FullName}'", failure);
            throw;
        }
    }

    private async Task ExitCurrentStateAsync()
    {
        // Before the first state there is nothing to leave.
        if (CurrentState is not { } state)
            return;
        try
        {
            await state.ExitAsync();
        }
        catch (Exception failure)
        {
            LogFailure($"An exception occured while trying to exit the current state of type '{state.GetType().FullName}':", failure);
            throw;
        }
    }

    private static void LogFailure(string what, Exception failure)
    {
        var log = World.Current.Log;
        log.Error(what);
        log.Exception(failure);
    }
}
