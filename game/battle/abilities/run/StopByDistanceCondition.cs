/*
 * Compares the straight line from the position at Init with the distance from the config, so a
 * curved path counts for less than its length.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>Stops a run when the unit has gone far enough.</summary>
public sealed class StopByDistanceCondition : StopConditionBase
{
    private float _targetDistance;
    private Vector3 _startPosition;

    public override void Configure(RunConfig config) => _targetDistance = config.Distance;

    /// <summary>
    /// Compares squares, which needs no root: for a distance of 10, it turns true at a squared
    /// distance of 100. A distance of 0 is met at the first check.
    /// </summary>
    public override bool IsTrue() => Vector3.DistanceSquared(_startPosition, Transform.Position) >= _targetDistance * _targetDistance;

    public override void Init() => _startPosition = Transform.Position;

    public override void Deinit() => _startPosition = Vector3.Zero;
}
