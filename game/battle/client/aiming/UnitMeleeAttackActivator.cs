/*
 * Looks for a melee target in each fixed step and asks for a strike as long as there is one.
 * FixedStep first tries to find the previous target again and only then accepts another; Find does
 * both searches with one sweep around the shoot point. Init has to supply the unit and the
 * collider lookup first.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Strikes automatically when an enemy is near enough, and keeps attacking the same one.</summary>
public sealed class UnitMeleeAttackActivator : SceneComponent
{
    private UnitNetwork _unit = null!;
    private IReadOnlyObjectCollection<Collider, IAimTarget> _aimTargetCollection = null!;
    private IAimTarget? _aimTarget;
    /// <summary>
    /// Read once in Init; it stays 0 for a unit without a melee weapon.
    /// </summary>
    private float _triggerRadius;

    public void Init(UnitNetwork unit, IReadOnlyObjectCollection<Collider, IAimTarget> targets) =>
        (_unit, _aimTargetCollection, _triggerRadius) = (unit, targets, unit.MeleeWeapon?.MaxDistance ?? 0);

    protected override void FixedStep()
    {
        if (!_unit.Exists() || !_unit.CanMeleeAttack)
            return;
        // If the old target A has left the attack angle while B is in it, Find(A) gives null and
        // Find(null) gives B.
        var target = (_aimTarget.IsNullDestroyedOrDead() ? null : Find(_aimTarget)) ?? Find(null);
        if (target != _aimTarget)
        {
            _aimTarget = target;
            _unit.UnitNetworkState.Target = target?.Identity;
        }

        if (target is not null)
            _unit.UnitNetworkInput.ExecuteMeleeAttack();
    }

    /// <param name="wanted">If it is null, the first one found is accepted.</param>
    private IAimTarget? Find(IAimTarget? wanted)
    {
        if (_unit.AimTarget is not { } own)
            return null;
        // The buffer is shared with ClosestAimTargetsFinder, so only the first count entries
        // belong to this sweep.
        var hits = PhysicHelper.HitResults;
        var count = World.Physics.SweepAll(_unit.ShootPoint, _triggerRadius, Vector3.UnitY, 0, hits, BattleLayers.Shootable);
        for (var i = 0; i < count; i++)
        {
            if (hits[i].Collider == own || !_aimTargetCollection.TryGet(hits[i].Collider, out var target) || wanted is not null && target != wanted)
                continue;
            if (!ShootingHelper.IsFriendly(_unit, target) && !target.IsDestroyedOrDead
                && ShootingHelper.CheckMeleeAttackAngle(_unit, target) && !ShootingHelper.IsShooterInsideTarget(_unit, target))
                return target;
        }

        return null;
    }
}
