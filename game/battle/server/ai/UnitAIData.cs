namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What an AI knows and remembers of its unit; its states share it.</summary>
public sealed class UnitAIData(UnitNetwork unit, UnitAIGroupVision unitAIGroupVision, IPositionProvider homePositionProvider) : IDisposable
{
    /// <summary>Degrees by which it steps around a friend.</summary>
    private static readonly int[] BypassAngles = [-30, 30];

    private IPositionProvider _homePositionProvider = homePositionProvider;
    private UnitNetwork? _escortTarget;
    private int _bypassAngle;
    private float _bypassMoveEndTime;
    private float _nextBypassCalculateTime;
    private float _nextTimeRecalculateAttackTarget;
    private float _dodgeImpactNextTime;

    public event Action<UnitAIEvents>? OnEvent;

    public UnitNetwork Unit { get; } = unit;

    public World World { get; } = unit.World;

    public UnitAIPathFinder Path { get; } = new(unit.World, unit.BodyRadius);

    public IAimTarget? AttackTarget { get; private set; }

    public float DistToTarget { get; private set; }

    /// <summary>From the unit's muzzle to the centre of the target.</summary>
    public Vector3 VectorToTarget { get; private set; }

    public Vector3 AttackTargetPos { get; private set; }

    public Vector3 MyPos { get; set; }

    public Vector3 RetreatPoint { get; private set; }

    public float LastDamageTime { get; set; }

    public float NextRecalculateMoveTime { get; set; }

    /// <summary>Until then a shooter doesn't step back.</summary>
    public float StaysAsideUntil { get; set; }

    /// <summary>To the right or to the left, until <see cref="NextRecalculateMoveTime"/>.</summary>
    public Vector2 Sidestep { get; set; }

    public bool HasDodge { get; } = unit.UnitNetworkState.UnitConfig?.UnitActionRoster.Actions.Any(action => action.Type == UnitActionTypes.Dodge) == true;

    public bool HasRangeWeapon => Unit.RangeWeapon is not null;

    /// <summary>The place that one of the unit's own abilities is about to strike.</summary>
    public Vector3? ImpactTargetPos { get; set; }

    public float Now => (float)World.Clock.Now;

    public VisibleUnits VisibleUnits => unitAIGroupVision.GetVisibleUnits(Unit);

    /// <summary>Of the config that the unit has right now: bosses change theirs.</summary>
    public UnitAIConfig AIConfig => Unit.UnitNetworkState.UnitConfig!.UnitAIConfig;

    public Vector3 HomePosition => _homePositionProvider.Position;

    public bool CanRecalculateAttackTarget => Now > _nextTimeRecalculateAttackTarget;

    public void SetHomePositionProvider(IPositionProvider positionProvider) => _homePositionProvider = positionProvider;

    public void SetAttackTarget(IAimTarget? attackTarget)
    {
        _nextTimeRecalculateAttackTarget = Now + World.Random.Range(0.5f, 1);
        if (ReferenceEquals(attackTarget, AttackTarget))
            return;
        var old = AttackTarget;
        AttackTarget = attackTarget;
        if (old.IsNullDestroyedOrDead())
            ExecuteEvent(UnitAIEvents.AttackTargetDetected);
        if (attackTarget.IsNullDestroyedOrDead())
            ExecuteEvent(UnitAIEvents.AttackTargetLost);
    }

    /// <summary>Updates the position of the target; a dead one stays where it was.</summary>
    public void RefreshTarget()
    {
        if (AttackTarget.IsNullDestroyedOrDead())
            return;
        VectorToTarget = AttackTarget.FocusPoint - Unit.ShootPoint;
        AttackTargetPos = AttackTarget.SceneObject!.Transform.Position;
        MyPos = Unit.Position;
        DistToTarget = VectorToTarget.Length();
    }

    public void SetRetreatPoint(Vector3 retreatPoint)
    {
        RetreatPoint = retreatPoint;
        ExecuteEvent(UnitAIEvents.NeedRetreat);
    }

    public void SetRetreatCompleted() => ExecuteEvent(UnitAIEvents.RetreatCompleted);

    public void ExecuteEvent(UnitAIEvents unitAiEvent) => OnEvent?.Invoke(unitAiEvent);

    /// <summary>
    /// True once a second at most, for a unit that can do it. Each call that returns true starts the next second.
    /// </summary>
    public bool CheckCanDodgeImpact()
    {
        if (!AIConfig.CanDodgeImpact || _dodgeImpactNextTime > Now)
            return false;
        _dodgeImpactNextTime = Now + 1;
        return true;
    }

    /// <summary>The friend to stay with: one that a player steers.</summary>
    public UnitNetwork? GetEscortTarget()
    {
        if (_escortTarget.Exists())
            return _escortTarget;
        _escortTarget = null;
        foreach (var unit in VisibleUnits)
        {
            if (!unit.IsFriendly(Unit) || unit.ControlledByAI)
                continue;
            _escortTarget = unit;
            break;
        }

        return _escortTarget;
    }

    /// <summary>The given direction, or one past a friend who is in the way.</summary>
    public Vector3 BypassAllyDir(Vector3 targetMoveDir)
    {
        if (DistToTarget < 2)
            return targetMoveDir;
        if (_bypassMoveEndTime > Now)
            return targetMoveDir.RotateY(_bypassAngle);
        if (_nextBypassCalculateTime > Now)
            return targetMoveDir;
        _nextBypassCalculateTime = Now + World.Random.Range(1f, 2);
        foreach (var unit in VisibleUnits)
        {
            var way = unit.Position - Unit.Position;
            // The unit itself can be in the list, because damage by a status effect counts as an attack by itself.
            if (unit == Unit || !unit.IsFriendly(Unit) || way.LengthSquared() > 9 || Angles.Between(targetMoveDir, way) > 20)
                continue;
            _bypassAngle = BypassAngles[World.Random.Range(0, BypassAngles.Length)];
            _bypassMoveEndTime = Now + World.Random.Range(0.5f, 1);
            return targetMoveDir.RotateY(_bypassAngle);
        }

        return targetMoveDir;
    }

    public void Dispose()
    {
    }
}
