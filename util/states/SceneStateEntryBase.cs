using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>Enters a state in the scene: the given one, or else the one on the same object.</summary>
public abstract class SceneStateEntryBase<TState> : SceneComponent where TState : SceneComponent, IExitableState
{
    [Authored] public TState? State;

    /// <summary>Whether the state is entered automatically when the scene starts.</summary>
    [Authored] public bool EnterOnStart;
    private IStateMachine? _stateMachine;

    protected IStateMachine StateMachine => _stateMachine
        ?? throw new InvalidOperationException($"{this} was not injected, so it can't enter its state.");

    protected TState WantedState => State
        ?? throw new InvalidOperationException($"{this} has no state to enter. Name one, or put one beside it.");

    [Inject]
    public void Constructor(IStateMachine stateMachine) => _stateMachine = stateMachine;

    protected abstract Task EnterAuthored();

    protected override void WhenCreated() => State ??= Get<TState>();

    protected override void WhenStarted()
    {
        if (EnterOnStart)
            this.Run(_ => EnterAuthored());
    }
}
