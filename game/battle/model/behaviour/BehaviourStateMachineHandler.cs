namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Makes a unit without health lie dead, and get up when it has health again.</summary>
public sealed class BehaviourStateMachineHandler : IDisposable
{
    private readonly UnitNetworkState _state;
    private readonly BehaviourStateMachine _stateMachine;
    private bool _isDead;

    public BehaviourStateMachineHandler(UnitNetwork unit, BehaviourStateMachine stateMachine)
    {
        _state = unit.UnitNetworkState;
        _stateMachine = stateMachine;
        _state.HealthChanged += OnHealthChanged;
    }

    /// <summary>Builds what a unit needs to follow its state, the same on every side.</summary>
    public static BehaviourStateMachineHandler Create(UnitNetwork unit, IServiceRoster serviceRoster, AimTargetFinder aimTargetFinder) =>
        new(unit, new(unit, new(new(unit, serviceRoster, aimTargetFinder))));

    public void Dispose()
    {
        _state.HealthChanged -= OnHealthChanged;
        _stateMachine.Dispose();
    }

    private void OnHealthChanged(float diff)
    {
        if (_isDead == _state.IsDead)
            return;
        _isDead = _state.IsDead;
        if (_isDead)
            _state.BehaviourState = BehaviourState.Dead;
        // A client may already have received the state that the server has set after this.
        else if (_state.BehaviourState == BehaviourState.Dead)
            _state.BehaviourState = BehaviourState.None;
    }
}
