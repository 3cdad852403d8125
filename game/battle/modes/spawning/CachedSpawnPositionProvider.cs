/*
 * Takes random points around the centre, samples walkable ground near them and keeps the first one
 * that is free. Each result goes into a set that later draws are checked against and that only
 * Reset empties. A second lookup then finds the home position, so a call can fail at either step.
 */
namespace Vortane.Core.Features.Position;

/// <summary>Draws places on the walkable ground around a centre, each far enough from those that it has given.</summary>
public sealed class CachedSpawnPositionProvider(
    AreaRandom random, ILogger logger, Vector3 center, float radius, float distanceBetweenBots, Vector3 homeOffset) : ISpawnPositionProvider
{
    private const float MaxDistanceToNavmesh = 1;
    /// <summary>
    /// Bounds the search, so a crowded area ends in a failure and not in an endless loop.
    /// </summary>
    private const int IterationCutoffCount = 50;

    private readonly PointRandomizer _pointRandomizer = new(center, radius, random);
    private readonly HashSet<Vector3> _usedPositions = [];

    public bool TryGetPosition(out Vector3 position, out Vector3 homePosition)
    {
        if (!TryGenerate(out position))
        {
            logger.LogWarning($"Position cannot be generated on center '{center}' with '{radius}' radius.");
            position = homePosition = Vector3.Zero;
            return false;
        }

        _usedPositions.Add(position);
        homePosition = position;
        // Without an offset the home is the spawn position itself, which needs no second lookup.
        if (homeOffset.Near(Vector3.Zero))
            return true;
        if (PositionHelper.TrySamplePosition(position + homeOffset, out homePosition, MaxDistanceToNavmesh))
            return true;
        logger.LogWarning("CachedSpawnPositionProvider incorrect homePosition");
        return false;
    }

    public void Reset() => _usedPositions.Clear();

    private bool TryGenerate(out Vector3 position)
    {
        for (var i = 0; i < IterationCutoffCount; i++)
        {
            if (PositionHelper.TrySamplePosition(_pointRandomizer.Randomize(), out position, MaxDistanceToNavmesh) && IsFree(position))
                return true;
        }

        position = default;
        return false;
    }

    private bool IsFree(Vector3 position)
    {
        // Catches an exact repeat even when the minimum distance is 0, which the comparison below
        // would let through.
        if (_usedPositions.Contains(position))
            return false;
        foreach (var used in _usedPositions)
        {
            // With a distance of 2, a neighbour at 1.9 blocks the point and one at exactly 2 does
            // not.
            if (Vector3.Distance(used, position) < distanceBetweenBots)
                return false;
        }

        return true;
    }

    private readonly struct PointRandomizer(Vector3 center, float radius, AreaRandom random)
    {
        private float Diameter => radius * 2;

        public Vector3 Randomize() => random.RectY(center, Diameter, Diameter);
    }
}
