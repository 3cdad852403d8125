/*
 * Hands the wanted scene state to the injected state machine, on request or from the base class's
 * start.
 */
using Engine;

namespace Corestone.Runtime.FSM;

/// <inheritdoc/>
public class SceneStateEntry : SceneStateEntryBase<SceneState>
{
    public Task EnterState() => StateMachine.EnterAsync(WantedState);

    protected override Task EnterAuthored() => EnterState();
}

/// <inheritdoc/>
public class SceneStateEntry<TArg> : SceneStateEntryBase<SceneState<TArg>>
{
    /// <summary>
    /// The automatic entry passes this; callers of EnterState give their own.
    /// </summary>
    [Authored] public TArg StateArg = default!;

    public Task EnterState(TArg arg) => StateMachine.EnterAsync(WantedState, arg);

    protected override Task EnterAuthored() => EnterState(StateArg);
}
