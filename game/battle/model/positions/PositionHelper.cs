namespace Vortane.Core.Battle.Shared;

/// <summary>Queries about the walkable ground.</summary>
public static class PositionHelper
{
    public const float PointAccuracy = 0.2f;
    public const float SampleAccuracy = 2;
    public const int NavMeshAreas = -1;
    public const int PhysicsLayers = 1 << BattleLayers.NoBuildZones;

    /// <summary>Whether there is walkable ground within the radius.</summary>
    public static bool IsValidToMove(Vector3 position, float objectRadius = SampleAccuracy) => TrySamplePosition(position, out _, objectRadius);

    /// <summary>The nearest walkable point; the point itself when there is none.</summary>
    public static bool TryCorrectMovePosition(Vector3 position, out Vector3 correctedPosition, float objectRadius = SampleAccuracy) =>
        TrySamplePosition(position, out correctedPosition, objectRadius);

    /// <inheritdoc cref="TryCorrectMovePosition"/>
    public static bool TrySamplePosition(Vector3 position, out Vector3 correctedPosition, float maxDistance = SampleAccuracy) =>
        World.Current.Paths.Nearest(position, maxDistance, NavMeshAreas, out correctedPosition);

    /// <summary>Whether there is ground to stand on within the radius, and no zone that forbids such an object there.</summary>
    public static bool IsValidToSpawn(Vector3 position, EntityType entityType = EntityType.Other, float objectRadius = PointAccuracy)
    {
        if (!TrySamplePosition(position, out _, objectRadius))
            return false;
        // Where zones overlap, only the nearest one decides.
        Collider zone = null!;
        var found = World.Current.Physics.OverlapSphere(position, PointAccuracy, new Span<Collider>(ref zone), new LayerMask(PhysicsLayers));
        return found == 0 || zone.Get<SpawnBlockZone>()?.IsBlocked(entityType) != true;
    }

    /// <summary>Whether there is a complete way: a partial one ends at the wall in front of the point.</summary>
    public static bool IsPointReachable(Vector3 point, Vector3 reachableFrom)
    {
        var world = World.Current;
        return world.Paths.Find(reachableFrom, point, NavMeshAreas, world.Slot<Room>().Path) == PathResult.Complete;
    }

    private sealed class Room
    {
        public readonly WalkPath Path = new();
    }
}
