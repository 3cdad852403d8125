namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// Steers a unit without a player, through the same input that players use: so every rule that limits players limits it
/// too. It idles, attacks or retreats; robots idle near home, heroes near a friend.
/// </summary>
public sealed class UnitAI : IDisposable
{
    private readonly UnitAIState _idleState;
    private readonly IDamageService _damageService;
    private UnitAIState _attackState;
    private UnitAIState _retreatState;
    private UnitAIState? _currentState;

    public UnitAI(UnitNetwork unit, IDamageService damageService, UnitAIGroupVision unitAIGroupVision, IPositionProvider homePositionProvider)
    {
        _damageService = damageService;
        Data = new(unit, unitAIGroupVision, homePositionProvider);
        _idleState = unit.UnitType == BattleUnitType.Bot ? new IdleAIState(Data) : new EscortAllyAIState(Data);
        _attackState = MakeAttackState();
        _retreatState = MakeRetreatState();
        Data.OnEvent += OnEvent;
        unit.UnitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
        _damageService.Damaged += OnDamaged;
        unit.ImpactState.EffectActivatedInPosition.Add(OnImpactEffectActivatedInPosition);
        unit.ImpactState.EffectAffectingInPosition.Add(OnImpactEffectAffectingInPosition);
        SwitchState(_idleState);
    }

    public UnitAIData Data { get; }

    public bool HasPath => Data.Path.HasPath;

    /// <summary>Called in each fixed step while the unit lives.</summary>
    public void Update(float deltaTime)
    {
        var target = Data.AttackTarget;
        _currentState?.Update(deltaTime);
        // Otherwise it would go on to its old target or to its home for up to a second, often backwards.
        if (Data.AttackTarget != target)
            Data.Path.Reset();
    }

    public void SetHomePositionProvider(IPositionProvider positionProvider) => Data.SetHomePositionProvider(positionProvider);

    /// <summary>Stops the unit's movement and shooting, for the player who takes it over.</summary>
    public void Dispose()
    {
        var unit = Data.Unit;
        unit.ImpactState.EffectActivatedInPosition.Remove(OnImpactEffectActivatedInPosition);
        unit.ImpactState.EffectAffectingInPosition.Remove(OnImpactEffectAffectingInPosition);
        _damageService.Damaged -= OnDamaged;
        Data.OnEvent -= OnEvent;
        unit.UnitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;
        if (!unit.Exists() || !unit.UnitNetworkState.IsInitialized)
            return;
        unit.UnitNetworkInput.SetShooting(false);
        unit.UnitNetworkInput.Move = Vector2.Zero;
    }

    private UnitAIState MakeAttackState() => !Data.HasRangeWeapon ? new OnlyMeleeAttackAIState(Data)
        : Data.Unit.UnitType == BattleUnitType.Bot ? new RangeAttackAIState(Data)
        : new EscortAllyAndRangeAttackAIState(Data);

    private UnitAIState MakeRetreatState() => Data.HasRangeWeapon ? new RangeRetreatAIState(Data) : new OnlyMeleeRetreatAIState(Data);

    private void SwitchState(UnitAIState state)
    {
        if (state == _currentState)
            return;
        _currentState?.OnExit();
        _currentState = state;
        _currentState.OnEnter();
    }

    private void OnEvent(UnitAIEvents unitAIEvent) => SwitchState(unitAIEvent switch
    {
        UnitAIEvents.AttackTargetDetected => _attackState,
        UnitAIEvents.AttackTargetLost => _idleState,
        UnitAIEvents.NeedRetreat => _retreatState,
        UnitAIEvents.RetreatCompleted => _attackState,
        _ => throw new ArgumentOutOfRangeException(nameof(unitAIEvent), unitAIEvent, null),
    });

    /// <summary>A boss may get its first gun in a later phase, or lose it.</summary>
    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now)
    {
        if (_retreatState is RangeRetreatAIState == Data.HasRangeWeapon)
            return;
        var (attackState, retreatState) = (_attackState, _retreatState);
        _attackState = MakeAttackState();
        _retreatState = MakeRetreatState();
        if (_currentState == attackState)
            SwitchState(_attackState);
        else if (_currentState == retreatState)
            SwitchState(_retreatState);
    }

    private void OnDamaged(DamageEventData data)
    {
        if (data.ReceiverNetId == Data.Unit.NetId)
            Data.LastDamageTime = Data.Now;
    }

    private void OnImpactEffectActivatedInPosition(string impactId, string effectId, Vector3 position) => Data.ImpactTargetPos = position;

    private void OnImpactEffectAffectingInPosition(string impactId, string effectId, Vector3 position) => Data.ImpactTargetPos = null;
}
