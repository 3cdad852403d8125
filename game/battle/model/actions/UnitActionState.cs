namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A short move of the whole unit: a dodge, or its reaction to a hit. The server starts it and reports it; every side
/// then moves the unit along the same curve. The local player's dodge starts at once, before the server's report.
/// </summary>
public sealed class UnitActionState : NetComponent
{
    [Authored, Fill(From.Own)] private Body _rigidbody = null!;
    [Authored, Fill(From.Own)] private UnitNetworkState _unitNetworkState = null!;

    private UnitActionConfig? _currentAction;
    private float _time;
    private float _unitAngleY;
    private bool _needReloadingAfterAction;

    /// <summary>The angles of dodges that the local player has begun and the server has not reported yet.</summary>
    private readonly List<float> _ownDodges = [];

    public event Action<UnitActionConfig>? ActionBegun;

    /// <summary>Another action has begun, or the last one has ended.</summary>
    public event Action? ActionTypeChanged;

    public bool InProcess => _currentAction is not null;

    public UnitActionTypes CurrentActionType => _currentAction?.Type ?? UnitActionTypes.None;

    /// <summary>Whether hits have no effect during the current action.</summary>
    public bool DamageImmunity => _currentAction is { DamageImmunity: true };

    /// <summary>On the server. Does nothing when the unit can't do it now.</summary>
    /// <param name="unitAngleY">Where the unit looks meanwhile, in degrees.</param>
    public void TryExecute(UnitActionConfig actionConfig, float unitAngleY)
    {
        if (!CheckServer() || !CanExecute(actionConfig))
            return;
        _unitNetworkState.Stamina -= actionConfig.StaminaCost;
        if (_unitNetworkState.BehaviourState == BehaviourState.Reload)
        {
            _unitNetworkState.BehaviourState = BehaviourState.None;
            _needReloadingAfterAction = true;
        }

        InitAction(actionConfig, unitAngleY);
        RpcOnBeginAction(actionConfig, unitAngleY);
    }

    /// <summary>Called on the local player's client, before the server reports the action.</summary>
    public void ClientInitAction(UnitActionConfig actionConfig, float unitAngleY)
    {
        if (!CheckClient() || CurrentActionType == actionConfig.Type)
            return;
        _ownDodges.Add(unitAngleY);
        InitAction(actionConfig, unitAngleY);
    }

    public void InitAction(UnitActionConfig actionConfig, float unitAngleY)
    {
        if (CurrentActionType != actionConfig.Type)
            Begin(actionConfig, unitAngleY);
    }

    /// <summary>Ends the running action. A reload that it has interrupted goes on.</summary>
    public void Reset()
    {
        _currentAction = null;
        ActionTypeChanged?.Invoke();
        if (!_needReloadingAfterAction)
            return;
        _needReloadingAfterAction = false;
        if (IsServer && _unitNetworkState.BehaviourState == BehaviourState.None)
            _unitNetworkState.BehaviourState = BehaviourState.Reload;
    }

    [ClientCall]
    public void RpcOnBeginAction(UnitActionConfig actionConfig, float unitAngleY)
    {
        if (Relay(actionConfig, unitAngleY) || !IsClientOnly)
            return;
        // On a slow line the local player's dodge is over by now, and the hero would dodge a second time.
        var index = actionConfig.Type == UnitActionTypes.Dodge ? _ownDodges.IndexOf(unitAngleY) : -1;
        // An earlier action of the same kind may still run here, as this side lags behind.
        if (index < 0)
            Begin(actionConfig, unitAngleY);
        // The server has refused the ones before it.
        _ownDodges.RemoveRange(0, index + 1);
    }

    protected override void WhenClientStops()
    {
        if (!IsClientOnly)
            return;
        // A pooled unit must not keep them for its next use.
        _ownDodges.Clear();
        if (InProcess)
            Reset();
    }

    protected override void FixedStep()
    {
        if (_currentAction is not { } action)
            return;
        var step = World.Clock.FixedStep;
        _rigidbody.Velocity = new(0, _rigidbody.Velocity.Y, 0);
        var way = action.ForwardMoveCurve.At(_time + step) - action.ForwardMoveCurve.At(_time);
        _rigidbody.MoveTo(Transform.Position + Transform.Forward * way);
        Transform.EulerAngles = new(0, _unitAngleY, 0);
        _time += step;
        if (_time <= action.Duration)
            return;
        Reset();
        // Heroes turn back at once, because an ability that the player wanted meanwhile follows now, and goes where the
        // hero looks. Robots turn back within three steps.
        var unit = _unitNetworkState.UnitNetwork;
        if (_unitNetworkState.UnitType == BattleUnitType.Player && unit.CanRotate)
            Transform.EulerAngles = new(0, unit.UnitNetworkInput.YRotation, 0);
    }

    private void Begin(UnitActionConfig actionConfig, float unitAngleY)
    {
        _currentAction = actionConfig;
        _unitAngleY = unitAngleY;
        _time = 0;
        ActionBegun?.Invoke(actionConfig);
        ActionTypeChanged?.Invoke();
    }

    private bool CanExecute(UnitActionConfig actionConfig)
    {
        if (actionConfig.StaminaCost > 0 && _unitNetworkState.Stamina < actionConfig.StaminaCost)
            return false;
        return CurrentActionType != actionConfig.Type
            && _unitNetworkState.BehaviourState != BehaviourState.Stun
            && (actionConfig.IsDeath || !_unitNetworkState.IsDead);
    }
}
