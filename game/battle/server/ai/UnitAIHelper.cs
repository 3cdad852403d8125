namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// The building blocks of an AI's states: choosing a target, casting, shooting and striking, keeping the distance,
/// dodging, retreating.
/// </summary>
public static class UnitAIHelper
{
    /// <summary>Metres from a goal at which a unit has reached it.</summary>
    internal const float Arrived = 0.5f;

    /// <summary>Metres that a shooter checks ahead before it steps back or aside.</summary>
    private const float Stride = 0.8f;

    /// <summary>The share of its weapon's reach by which a shooter corrects its distance more than it has to.</summary>
    private const float Margin = 0.04f;

    /// <summary>Seconds for which a shooter without room for a step only steps aside: at walls and corners, that changes all the time.</summary>
    private const float Aside = 0.5f;

    private const int BossWeight = 1000;

    // Degrees from where the unit looks.
    private static readonly int[] ImpactDodgeAngles = [0, -45, 45, -90, 90, 135, -135, 180];
    private static readonly int[] DamagedDodgeRangeAngles = [-90, 90, 180];
    private static readonly int[] DamagedDodgeMeleeAngles = [-45, 45];
    private static readonly int[] RetreatAngles = [-45, 0, 45];

    // ---- the target

    public static void RecalculateAttackTarget(UnitAIData data)
    {
        if (data.CanRecalculateAttackTarget)
            data.SetAttackTarget(data.Unit.UnitNetworkEffects.Params.AgroTarget ?? FindNearestEnemy(data));
        data.RefreshTarget();
    }

    /// <summary>Turns to the target and casts what it can. False if there is no target.</summary>
    public static bool TryExecuteBaseAttackLogic(UnitAIData data)
    {
        RecalculateAttackTarget(data);
        if (data.AttackTarget.IsNullDestroyedOrDead())
            return false;
        TurnToAttackTarget(data);
        TryExecuteImpactLogic(data);
        return true;
    }

    /// <summary>While it can't move during a cast, it looks at the place that the cast will strike.</summary>
    public static void TurnToAttackTarget(UnitAIData data)
    {
        var point = data.ImpactTargetPos is { } impact && !impact.Near(data.Unit.Position) && !data.Unit.CanMove ? impact : data.AttackTargetPos;
        data.Unit.UnitNetworkInput.YRotation = YawOf(point - data.MyPos);
    }

    // ---- abilities

    /// <summary>Requests the ultimate, else the first ability that is worth casting.</summary>
    public static void TryExecuteImpactLogic(UnitAIData data)
    {
        if (data.Unit.ImpactState.IsCastingAny || data.Unit.ImpactRoster is not { } roster)
            return;
        if (CanExecuteImpact(roster.Ultimate, data))
        {
            data.Unit.UnitNetworkInput.ExecuteUltimate();
            return;
        }

        for (var i = 0; i < roster.Abilities.Count; i++)
        {
            if (!CanExecuteImpact(roster.Abilities[i], data))
                continue;
            data.Unit.UnitNetworkInput.ExecuteAbility(i);
            return;
        }
    }

    public static bool CanExecuteImpact(ImpactModel impactModel, UnitAIData data)
    {
        // The cheapest check comes first: most abilities are only for players, or need an enemy.
        if (impactModel.Data.Config?.AIConditions is not { AiEnabled: true } conditions || !impactModel.CanExecute)
            return false;
        if (conditions.OnlyAttackState && data.AttackTarget.IsNullDestroyedOrDead())
            return false;
        return HasEnoughEnemiesWeight(impactModel, data) || HasAllyToHeal(impactModel, data);
    }

    /// <summary>A boss outweighs all other units.</summary>
    public static bool HasEnoughEnemiesWeight(ImpactModel impactModel, UnitAIData data)
    {
        var conditions = impactModel.Data.Config!.AIConditions;
        if (conditions.EnemyRadius <= 0)
            return false;
        var weight = 0;
        var position = data.Unit.Position;
        foreach (var unit in data.VisibleUnits)
        {
            if (unit.IsFriendly(data.Unit) || Vector3.DistanceSquared(unit.Position, position) > conditions.EnemyRadius * conditions.EnemyRadius)
                continue;
            if (!IsTargetReachable(unit.Position, impactModel, data))
                continue;
            weight += unit.UnitNetworkState.UnitConfig?.IsBoss == true ? BossWeight : 1;
            if (weight >= conditions.EnemyWeightMinLimit)
                return true;
        }

        return false;
    }

    public static bool HasAllyToHeal(ImpactModel impactModel, UnitAIData data)
    {
        var conditions = impactModel.Data.Config!.AIConditions;
        if (conditions.AllyRadius <= 0)
            return false;
        foreach (var unit in data.VisibleUnits)
        {
            if (unit.IsFriendly(data.Unit) && HealthOf(unit) <= conditions.AllyHealthMinLimit)
                return true;
        }

        return false;
    }

    public static bool IsTargetReachable(Vector3 targetPosition, ImpactModel impactModel, UnitAIData data)
    {
        foreach (var effect in impactModel.Data.Config!.Effects)
        {
            if (effect.TargetData.DetectionData?.RaycastData is { } raycast
                && !PhysicRaycastHelper.IsTargetReachable(data.Unit.Position, targetPosition, raycast))
                return false;
        }

        return true;
    }

    // ---- retreat

    public static bool CheckNeedRetreat(UnitAIData data)
    {
        if (data.Unit.CurrentBehaviourState == BehaviourState.Reload)
            return true;
        var config = data.AIConfig;
        return data.LastDamageTime + config.RetreatPossibleSinceLastDamageDuration >= data.Now && HealthOf(data.Unit) <= config.RetreatHealthLimit;
    }

    public static bool TryBeginRetreatLogic(UnitAIData data)
    {
        if (!CheckNeedRetreat(data) || !TryCalculateRetreatPoint(data, out var point))
            return false;
        data.SetRetreatPoint(point);
        return true;
    }

    public static bool CheckRetreatCompleted(UnitAIData data)
    {
        if (data.Unit.CurrentBehaviourState == BehaviourState.Reload)
            return false;
        var config = data.AIConfig;
        return HealthOf(data.Unit) > config.RetreatHealthLimit || data.Now >= data.LastDamageTime + config.RetreatDuration;
    }

    /// <summary>Away from the target, as far as there is ground that can be reached.</summary>
    public static bool TryCalculateRetreatPoint(UnitAIData data, out Vector3 retreatPoint)
    {
        retreatPoint = Vector3.Zero;
        if (data.AttackTarget.IsNullDestroyedOrDead())
            return false;
        var farthest = -1f;
        foreach (var angle in RetreatAngles)
        {
            var point = data.MyPos + (-data.VectorToTarget).RotateY(angle).Normalized() * 15;
            if (!PositionHelper.TrySamplePosition(point, out point, 20) || !PositionHelper.IsPointReachable(point, data.Unit.Position))
                continue;
            var distance = Vector3.Distance(point, data.AttackTargetPos);
            if (distance < farthest)
                continue;
            (farthest, retreatPoint) = (distance, point);
        }

        return farthest >= 0;
    }

    /// <summary>
    /// Once there it stays: otherwise it would only step to and fro across the place. While it reloads it only runs,
    /// because each dodge would interrupt the reload.
    /// </summary>
    public static void RetreatMove(UnitAIData data)
    {
        data.MyPos = data.Unit.Position;
        data.Path.Update(data.MyPos, data.RetreatPoint);
        if (Vector3.Distance(data.MyPos, data.Path.EndPoint) <= Arrived)
        {
            data.Unit.UnitNetworkInput.Move = Vector2.Zero;
            return;
        }

        var direction = data.Path.Direction;
        if (data.Unit.CurrentBehaviourState != BehaviourState.Reload)
            Dodge(data, YawOf(direction));
        MoveAlong(data, direction);
    }

    // ---- moving

    /// <summary>Whether the unit is near enough to another one: within two metres.</summary>
    public static bool IsBeside(UnitAIData data, UnitNetwork target) => Vector3.Distance(data.MyPos, target.Position) <= 2;

    public static void MoveToTarget(UnitAIData data, UnitNetwork target)
    {
        if (IsBeside(data, target))
            return;
        data.Path.Update(data.MyPos, target.Position);
        MoveAlong(data, data.Path.Direction);
    }

    /// <summary>Helps a friend up: it has to stay inside the friend's circle.</summary>
    public static void StayBeside(UnitAIData data, UnitNetwork friend)
    {
        data.Unit.UnitNetworkInput.Move = Vector2.Zero;
        MoveToTarget(data, friend);
    }

    public static void MoveToAttackTarget(UnitAIData data)
    {
        data.Path.Update(data.MyPos, data.AttackTargetPos);
        MoveAlong(data, data.BypassAllyDir(data.Path.Direction));
    }

    /// <summary>
    /// Keeps four fifths to nine tenths of the weapon's reach, and steps from side to side there. With a wall behind it,
    /// it steps aside, too. It stands where each step would end at a wall or hide the target.
    /// </summary>
    public static void MoveInRangeAttack(UnitAIData data)
    {
        var input = data.Unit.UnitNetworkInput;
        var distance = data.DistToTarget / (data.Unit.RangeWeapon?.MaxDistance ?? 1);
        // Without a margin, it would change its direction in almost every step at these limits, and tremble.
        if (distance > (input.Move == Vector2.UnitY ? 0.9f - Margin : 0.9f))
        {
            input.Move = Vector2.UnitY;
            return;
        }

        if (data.NextRecalculateMoveTime <= data.Now)
        {
            data.NextRecalculateMoveTime = data.Now + data.World.Random.Range(1f, 2);
            data.Sidestep = data.World.Random.Range(0f, 1) > 0.5f ? Vector2.UnitX : -Vector2.UnitX;
        }

        var step = distance < (input.Move == -Vector2.UnitY ? 0.8f + Margin : 0.8f) ? -Vector2.UnitY : data.Sidestep;
        if (data.StaysAsideUntil <= data.Now && !CanStep(data, step))
        {
            data.StaysAsideUntil = data.Now + Aside;
            if (!CanStep(data, data.Sidestep))
                data.Sidestep = -data.Sidestep;
        }

        if (data.StaysAsideUntil > data.Now)
            step = CanStep(data, data.Sidestep) ? data.Sidestep : Vector2.Zero;
        input.Move = step;
    }

    public static void MoveInMeleeAttack(UnitAIData data) =>
        data.Unit.UnitNetworkInput.Move = (data.Unit.MeleeWeapon?.MaxDistance ?? 0) >= data.DistToTarget ? Vector2.Zero : Vector2.UnitY;

    // ---- attacking

    public static bool TryRangeAttack(UnitAIData data)
    {
        if (data.Unit.RangeWeapon is null)
            return false;
        var canShoot = CanRangeShootByDistance(data) && CanShootXZ(data) && CanRangeRaycastToTarget(data);
        data.Unit.UnitNetworkInput.SetShooting(canShoot);
        if (canShoot)
            data.Unit.UnitNetworkInput.SetAimDirection(data.VectorToTarget);
        return canShoot;
    }

    public static bool CanRangeShootByDistance(UnitAIData data) => data.Unit.RangeWeapon is { } weapon && weapon.MaxDistance >= data.DistToTarget;

    /// <summary>Uses the present rotation, not the wanted one: a unit that still turns doesn't shoot yet.</summary>
    public static bool CanShootXZ(UnitAIData data) =>
        !data.AttackTarget.IsNullDestroyedOrDead()
        && ShootingHelper.CanShootXZ(data.Unit, data.AttackTarget.FocusPoint - ShootingHelper.GetShootingProjectionStartPoint(data.Unit));

    public static bool CanRangeRaycastToTarget(UnitAIData data) => IsInSight(data, data.Unit.ShootPoint);

    public static bool TryMeleeAttack(UnitAIData data)
    {
        if (data.Unit.MeleeWeapon is not { } weapon || weapon.MaxDistance <= data.DistToTarget || data.AttackTarget is not { } target)
            return false;
        if (!ShootingHelper.CheckMeleeAttackAngle(data.Unit, target) || ShootingHelper.IsShooterInsideTarget(data.Unit, target))
            return false;
        data.Unit.UnitNetworkInput.ExecuteMeleeAttack();
        return true;
    }

    // ---- dodging

    public static void ImpactDodgeLogic(UnitAIData data)
    {
        if (data.HasDodge && data.CheckCanDodgeImpact() && data.AttackTarget is UnitNetwork { ImpactState.IsCastingAny: true })
            DodgeAtOneOf(data, ImpactDodgeAngles);
    }

    public static void DamagedDodgeRangeLogic(UnitAIData data) => DamagedDodgeLogic(data, DamagedDodgeRangeAngles);

    public static void DamagedDodgeMeleeLogic(UnitAIData data) => DamagedDodgeLogic(data, DamagedDodgeMeleeAngles);

    public static void DamagedDodgeLogic(UnitAIData data, int[] damagedDodgeAngles)
    {
        if (data.HasDodge && data.LastDamageTime + 1 >= data.Now)
            DodgeAtOneOf(data, damagedDodgeAngles);
    }

    public static void ForwardDodgeLogic(UnitAIData data)
    {
        var range = data.AIConfig.DodgeForwardRange;
        if (data.HasDodge && range.X <= data.DistToTarget && data.DistToTarget <= range.Y)
            Dodge(data, data.Unit.UnitNetworkInput.YRotation);
    }

    /// <summary>Degrees from the world's forward axis.</summary>
    internal static float YawOf(Vector3 direction) => Angles.Signed(Vector3.UnitZ, direction, Vector3.UnitY);

    private static void DodgeAtOneOf(UnitAIData data, int[] angles) =>
        Dodge(data, data.Unit.UnitNetworkInput.YRotation + angles[data.World.Random.Range(0, angles.Length)]);

    /// <summary>The unit's stamina and the action itself limit how often this works.</summary>
    private static void Dodge(UnitAIData data, float yaw) => data.Unit.TryExecuteUnitAction(UnitActionTypes.Dodge, yaw);

    private static void MoveAlong(UnitAIData data, Vector3 direction)
    {
        var input = data.Unit.UnitNetworkInput;
        input.Move = direction.RotateY(-input.YRotation).CutY().Normalized();
    }

    /// <summary>Relative to its health in this battle, which is lower for robots when there are fewer heroes.</summary>
    private static float HealthOf(UnitNetwork unit) => unit.UnitNetworkState.Health / unit.UnitNetworkState.MaxHealth;

    /// <summary>Whether there is ground for a step, if only along a wall, and the target is in sight from there.</summary>
    private static bool CanStep(UnitAIData data, Vector2 move)
    {
        var step = new Vector3(move.X, 0, move.Y).RotateY(data.Unit.UnitNetworkInput.YRotation) * Stride;
        if (PositionHelper.TrySamplePosition(data.MyPos + step, out var end))
            step = (end - data.MyPos) with { Y = 0 };
        return step.Length() > Stride / 2 && IsInSight(data, data.Unit.ShootPoint + step);
    }

    /// <summary>Whether there is no wall between the place and the target.</summary>
    private static bool IsInSight(UnitAIData data, Vector3 from)
    {
        var way = data.Unit.ShootPoint + data.VectorToTarget - from;
        return !data.World.Physics.Ray(from, way.Normalized(), way.Length(), out _, BattleLayers.Walls);
    }

    private static UnitNetwork? FindNearestEnemy(UnitAIData data)
    {
        UnitNetwork? nearest = null;
        var least = float.PositiveInfinity;
        var focus = data.Unit.FocusPoint;
        foreach (var unit in data.VisibleUnits)
        {
            if (unit.IsDestroyedOrDead || unit.IsFriendly(data.Unit))
                continue;
            var distance = Vector3.DistanceSquared(unit.FocusPoint, focus);
            if (distance < least)
                (least, nearest) = (distance, unit);
        }

        return nearest;
    }
}
