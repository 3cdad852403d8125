namespace Vortane.Core.Battle.Impact;

/// <summary>Stops a run when the unit is blocked.</summary>
public sealed class StopByObstacleCondition : StopConditionBase
{
    /// <summary>A unit that moves less than this many metres between two checks is blocked.</summary>
    [Authored] private float _distanceEpsForObstacle = 0.05f;

    private Vector3 _prevPosition;

    public override bool IsTrue() => Vector3.DistanceSquared(_prevPosition, Transform.Position) <= _distanceEpsForObstacle * _distanceEpsForObstacle;

    public override void Tick() => _prevPosition = Transform.Position;

    public override void Init() => _prevPosition = Transform.Position;
}
