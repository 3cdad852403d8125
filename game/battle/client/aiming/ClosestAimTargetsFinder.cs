namespace Vortane.Core.Battle.Client;

/// <summary>
/// Keeps a list of the targets that are near enough to aim at, now or before the next update. It is updated once a
/// second.
/// </summary>
public sealed class ClosestAimTargetsFinder : SceneComponent
{
    private const double Interval = 1;

    /// <summary>
    /// Metres by which the unit and a robot can approach each other in that time, so that a robot can be shot as soon
    /// as it is in reach.
    /// </summary>
    private const float Approach = 10;

    private UnitNetwork _unit = null!;
    private List<IAimTarget> _closestAimTargets = null!;
    private IReadOnlyObjectCollection<Collider, IAimTarget> _aimTargetCollection = null!;

    public void Init(UnitNetwork unit, List<IAimTarget> closestTargets, IReadOnlyObjectCollection<Collider, IAimTarget> targets)
    {
        (_unit, _closestAimTargets, _aimTargetCollection) = (unit, closestTargets, targets);
        this.Run(Scan);
    }

    private async Task Scan(CancellationToken token)
    {
        while (!await Wait.Seconds(Interval, token).OrCancelled())
        {
            if (_unit.IsDestroyedOrDead || _unit.RangeWeapon is not { } weapon)
                continue;
            _closestAimTargets.Clear();
            var hits = PhysicHelper.HitResults;
            var count = World.Physics.SweepAll(_unit.ShootPoint, weapon.MaxDistance + Approach, Vector3.UnitY, 0, hits, BattleLayers.Shootable);
            for (var i = 0; i < count; i++)
            {
                if (_aimTargetCollection.TryGet(hits[i].Collider, out var target) && !_closestAimTargets.Contains(target))
                    _closestAimTargets.Add(target);
            }
        }
    }
}
