namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Finds which targets can be shot at, which one to aim at, and what a bullet or a blow reaches. One finder serves the
/// whole battle; its results are valid until the next call.
/// </summary>
public sealed class AimTargetFinder(IReadOnlyObjectCollection<Collider, IAimTarget> aimTargetCollection, World world)
{
    private const int MostTargets = 256;

    /// <summary>
    /// The largest angle in degrees between a player's aim and the target's present position: the target moves on while
    /// its picture travels to the player and the aim comes back.
    /// </summary>
    private const float MostBehind = 15;

    /// <summary>The same in metres, for targets so close that this is more than the angle.</summary>
    private const float MostMetresBehind = 1.6f;

    private readonly AttackCastResult[] _attackCastResults = new AttackCastResult[MostTargets];
    private readonly PriorityQueue<IAimTarget, float> _byAngle = new();

    public static bool CanShoot(IShooter shooter, IAimTarget? target) =>
        !ReferenceEquals(shooter, target) && !target.IsNullDestroyedOrDead() && !ShootingHelper.IsFriendly(shooter, target);

    /// <summary>The given targets that can be shot at now.</summary>
    public IEnumerable<IAimTarget> GetAimTargets(IShooter shooter, IEnumerable<IAimTarget> targets) => targets.Where(target => CanAimAt(shooter, target));

    /// <summary>
    /// Whether the target is an enemy within reach and the weapon's angles, and the line of fire meets a target before
    /// a wall.
    /// </summary>
    public bool CanAimAt(IShooter shooter, IAimTarget target)
    {
        if (shooter.RangeWeapon is not { } weapon || !CanShoot(shooter, target) || ShootingHelper.IsShooterInsideTarget(shooter, target))
            return false;
        var line = target.FocusPoint - shooter.ShootPoint;
        var fromApex = target.FocusPoint - ShootingHelper.GetShootingProjectionStartPoint(shooter);
        return line.Length() <= weapon.MaxCastDistance
            && ShootingHelper.CanShootXZ(shooter, fromApex)
            && VerticalAngle(fromApex) <= weapon.AttackVerticalAngle
            && ShootingHelper.IsAimDirectionLookForward(shooter.ForwardAxis, line)
            && TryShootRaycast(shooter, line).HasFlag(RaycastHitResult.Hit);
    }

    /// <summary>
    /// Chooses among those that can be shot at: the nearest, unless the shooter looks straight at one with priority,
    /// such as a totem, or at one that can only be chosen like that, such as a barrel.
    /// </summary>
    public bool TryGetAimTargetFromAimTargets(IShooter shooter, IEnumerable<IAimTarget> aimTargets, [NotNullWhen(true)] out IAimTarget? target)
    {
        target = null;
        var best = float.MaxValue;
        foreach (var candidate in aimTargets)
        {
            if (IsTakenByLook(shooter, candidate))
            {
                target = candidate;
                return true;
            }

            var distance = Vector3.Distance(shooter.ShootPoint, candidate.FocusPoint);
            if (candidate.CapturedByDirectAiming || distance > best)
                continue;
            (target, best) = (candidate, distance);
        }

        return target is not null;
    }

    /// <summary>Filters the targets and chooses one of them.</summary>
    public bool TryGetAimTarget(IShooter shooter, IEnumerable<IAimTarget> targets, [NotNullWhen(true)] out IAimTarget? target) =>
        TryGetAimTargetFromAimTargets(shooter, GetAimTargets(shooter, targets), out target);

    /// <summary>
    /// Turns an aim that comes late to where its target is now: the one that it points at most nearly, among those that can be
    /// shot at. Without any near it, the aim stays as it is.
    /// </summary>
    public Vector3 FollowTarget(IShooter shooter, Vector3 aim)
    {
        if (aim.Near(Vector3.Zero))
            return aim;
        var hits = PhysicHelper.HitResults;
        var count = world.Physics.SweepAll(shooter.ShootPoint, shooter.RangeWeapon?.MaxCastDistance ?? 0, Vector3.UnitY, 0, hits, BattleLayers.Shootable);
        _byAngle.Clear();
        for (var i = 0; i < count; i++)
        {
            if (!aimTargetCollection.TryGet(hits[i].Collider, out var candidate) || !CanShoot(shooter, candidate))
                continue;
            var line = candidate.FocusPoint - shooter.ShootPoint;
            var angle = Angles.Between(aim, line);
            var isTaken = IsTakenByLook(shooter, candidate);
            if (angle <= Math.Max(MostBehind, DegreesOf(MostMetresBehind, line.Length())) && (isTaken || !candidate.CapturedByDirectAiming))
                _byAngle.Enqueue(candidate, isTaken ? 0 : angle);
        }

        while (_byAngle.TryDequeue(out var target, out _))
        {
            if (CanAimAt(shooter, target))
                return (target.FocusPoint - shooter.ShootPoint).Normalized();
        }

        return aim;
    }

    /// <summary>Whether the shooter looks at the target's body, seen from above.</summary>
    public static bool CheckPriorityTarget(IShooter shooter, IAimTarget target, float distance, Vector3 fromApex, bool isPriority) =>
        isPriority || Angles.Between(fromApex with { Y = 0 }, shooter.ForwardAxis) <= MathF.Asin(target.BodyRadius / distance) * 180 / MathF.PI;

    /// <summary>Whether there is a target to hit along the weapon's reach.</summary>
    public RaycastHitResult TryShootRaycast(IShooter shooter, Vector3 direction, Action<AttackCastResult>? onHit = null, Action<RayHit>? onWall = null) =>
        shooter.RangeWeapon is { } weapon
            ? TryShootRaycast(shooter, shooter.ShootPoint, direction, weapon.MaxCastDistance, onHit, onWall)
            : RaycastHitResult.None;

    /// <summary>
    /// One step of a bullet: anything that is no target is a wall, and nothing is hit behind the nearest wall. Bullets
    /// pass through friends.
    /// </summary>
    /// <param name="onHit">Called for the nearest target, or for each one when bullets pierce. It must not call this finder.</param>
    public RaycastHitResult TryShootRaycast(
        IShooter shooter, Vector3 origin, Vector3 direction, float distance, Action<AttackCastResult>? onHit, Action<RayHit>? onWall)
    {
        var hits = PhysicHelper.HitResults;
        var count = world.Physics.RayAll(origin, direction, distance, hits, BattleLayers.Bullets);
        var targets = 0;
        RayHit? wall = null;
        // The nearest come first: hits behind the first wall don't count.
        for (var i = 0; i < count && wall is null && targets < MostTargets; i++)
        {
            var hit = hits[i];
            if (!aimTargetCollection.TryGet(hit.Collider, out var target))
                wall = hit;
            else if (!ShootingHelper.IsFriendly(shooter, target) && !ShootingHelper.IsShooterInsideTarget(shooter, target)
                && (shooter.PiercingBullets || targets == 0))
                _attackCastResults[targets++] = new(target, hit.Point, hit.Distance);
        }

        var result = (targets > 0 ? RaycastHitResult.Hit : RaycastHitResult.None) | (wall is null ? RaycastHitResult.None : RaycastHitResult.Wall);
        for (var i = 0; onHit is not null && i < targets; i++)
            onHit(_attackCastResults[i]);
        if (wall is { } met)
            onWall?.Invoke(met);
        return result;
    }

    /// <summary>Finds the targets that a blow of the unit reaches.</summary>
    /// <returns>How many of the results are valid.</returns>
    public int CastMeleeAttack(UnitNetwork shooter, out AttackCastResult[] results)
    {
        results = _attackCastResults;
        var hits = PhysicHelper.HitResults;
        var found = world.Physics.SweepAll(shooter.ShootPoint, shooter.MeleeWeapon?.MaxCastDistance ?? 0, Vector3.UnitY, 0, hits, BattleLayers.Shootable);
        var count = 0;
        for (var i = 0; i < found && count < MostTargets; i++)
        {
            var hit = hits[i];
            if (aimTargetCollection.TryGet(hit.Collider, out var target) && CanStrike(shooter, target))
                results[count++] = new(target, hit.Point, hit.Distance);
        }

        return count;
    }

    private static float DegreesOf(float aside, float distance) => MathF.Atan2(aside, distance) * 180 / MathF.PI;

    private static bool IsTakenByLook(IShooter shooter, IAimTarget target)
    {
        if (!target.IsPriorityTarget && !target.CapturedByDirectAiming)
            return false;
        var fromApex = target.FocusPoint - ShootingHelper.GetShootingProjectionStartPoint(shooter);
        return CheckPriorityTarget(shooter, target, Vector3.Distance(shooter.ShootPoint, target.FocusPoint), fromApex, isPriority: false);
    }

    /// <summary>Above or below the horizon; a little more than the true angle when the direction points aside.</summary>
    private static float VerticalAngle(Vector3 direction)
    {
        var turned = direction.RotateY(-Angles.Signed(Vector3.UnitZ, direction, Vector3.UnitY));
        return Angles.Between(new Vector2(turned.Z, turned.Y), Vector2.UnitX);
    }

    private static bool CanStrike(UnitNetwork shooter, IAimTarget target) =>
        target.Exists()
        && !target.State.IsDead
        && target.SceneObject != shooter.SceneObject
        && !ShootingHelper.IsShooterInsideTarget(shooter, target)
        && !ShootingHelper.IsFriendly(shooter, target)
        && ShootingHelper.CheckMeleeAttackAngle(shooter, target);
}
