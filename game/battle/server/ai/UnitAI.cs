namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// Plays a unit that no player steers, through the same input that a player has: so every rule that limits a player
/// limits it too. It idles, attacks or retreats; robots idle near home, heroes near a friend.
/// </summary>
public sealed class UnitAI : IDisposable
{
    private readonly UnitAIState _idleState;
    private readonly UnitAIState _attackState;
    private readonly UnitAIState _retreatState;
    private readonly IDamageService _damageService;
    private UnitAIState? _currentState;

    public UnitAI(UnitNetwork unit, IDamageService damageService, UnitAIGroupVision unitAIGroupVision, IPositionProvider homePositionProvider)
    {
        _damageService = damageService;
        Data = new(unit, unitAIGroupVision, homePositionProvider);
        var isBot = unit.UnitType == BattleUnitType.Bot;
        _idleState = isBot ? new IdleAIState(Data) : new EscortAllyAIState(Data);
        _attackState = !Data.HasRangeWeapon ? new OnlyMeleeAttackAIState(Data)
            : isBot ? new RangeAttackAIState(Data)
            : new EscortAllyAndRangeAttackAIState(Data);
        _retreatState = Data.HasRangeWeapon ? new RangeRetreatAIState(Data) : new OnlyMeleeRetreatAIState(Data);
        Data.OnEvent += OnEvent;
        _damageService.Damaged += OnDamaged;
        unit.ImpactState.EffectActivatedInPosition.Add(OnImpactEffectActivatedInPosition);
        unit.ImpactState.EffectAffectingInPosition.Add(OnImpactEffectAffectingInPosition);
        SwitchState(_idleState);
    }

    public UnitAIData Data { get; }

    public bool HasPath => Data.Path.HasPath;

    /// <summary>Once each fixed step while the unit lives.</summary>
    public void Update(float deltaTime) => _currentState?.Update(deltaTime);

    public void SetHomePositionProvider(IPositionProvider positionProvider) => Data.SetHomePositionProvider(positionProvider);

    /// <summary>Whoever takes the unit over finds it standing, with its finger off the trigger.</summary>
    public void Dispose()
    {
        var unit = Data.Unit;
        unit.ImpactState.EffectActivatedInPosition.Remove(OnImpactEffectActivatedInPosition);
        unit.ImpactState.EffectAffectingInPosition.Remove(OnImpactEffectAffectingInPosition);
        _damageService.Damaged -= OnDamaged;
        Data.OnEvent -= OnEvent;
        if (!unit.Exists() || !unit.UnitNetworkState.IsInitialized)
            return;
        unit.UnitNetworkInput.SetShooting(false);
        unit.UnitNetworkInput.Move = Vector2.Zero;
    }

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

    private void OnDamaged(DamageEventData data)
    {
        if (data.ReceiverNetId == Data.Unit.NetId)
            Data.LastDamageTime = Data.Now;
    }

    private void OnImpactEffectActivatedInPosition(string impactId, string effectId, Vector3 position) => Data.ImpactTargetPos = position;

    private void OnImpactEffectAffectingInPosition(string impactId, string effectId, Vector3 position) => Data.ImpactTargetPos = null;
}
