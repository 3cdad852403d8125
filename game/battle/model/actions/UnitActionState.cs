namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A short move that takes the whole unit: a dodge, or what a hit makes of it. The server lets it begin and says so; every
/// side then moves the unit along the same curve. The own player's dodge begins at once, ahead of the server's word.
/// </summary>
public sealed class UnitActionState : NetComponent
{
    [Authored, Fill(From.Own)] private Body _rigidbody = null!;
    [Authored, Fill(From.Own)] private UnitNetworkState _unitNetworkState = null!;

    private UnitActionConfig? _currentAction;
    private float _time;
    private float _unitAngleY;
    private bool _needReloadingAfterAction;

    /// <summary>Where the own player has dodged by himself, until the server tells of it.</summary>
    private readonly List<float> _ownDodges = [];

    public event Action<UnitActionConfig>? ActionBegun;

    /// <summary>Another one runs, or none any more.</summary>
    public event Action? ActionTypeChanged;

    public bool InProcess => _currentAction is not null;

    public UnitActionTypes CurrentActionType => _currentAction?.Type ?? UnitActionTypes.None;

    /// <summary>No hit does anything meanwhile.</summary>
    public bool DamageImmunity => _currentAction is { DamageImmunity: true };

    /// <summary>On the server. Does nothing where the unit can't do it now.</summary>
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

    /// <summary>On the own player's client, before the server's word.</summary>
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

    /// <summary>Ends what runs. A reload that it has broken off goes on.</summary>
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
        // On a slow line the own dodge is over by now, and the hero would dodge again.
        var index = actionConfig.Type == UnitActionTypes.Dodge ? _ownDodges.IndexOf(unitAngleY) : -1;
        // The last one of the kind may still run here, for this side is behind.
        if (index < 0)
            Begin(actionConfig, unitAngleY);
        // Those before it have been refused.
        _ownDodges.RemoveRange(0, index + 1);
    }

    protected override void WhenClientStops()
    {
        if (!IsClientOnly)
            return;
        // A pooled unit must not go on with it in its next life.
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
        if (_time > action.Duration)
            Reset();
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
