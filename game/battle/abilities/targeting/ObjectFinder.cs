namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>
/// Finds targets in an area, through their colliders on the targets' layers: a target with two colliders there is found
/// twice. Colliders beyond the first hundred are ignored.
/// </summary>
public sealed class ObjectFinder<T>(World world) where T : class, IPositioned
{
    private const int BufferSize = 100;

    /// <summary>Half the height of a rectangle.</summary>
    private const float RectReach = 5;

    private readonly Collider[] _buffer = new Collider[BufferSize];

    public IReadOnlyList<T> FindInSphere(SphereData sphere) =>
        Take(world.Physics.OverlapSphere(sphere.Position, sphere.Radius, _buffer, BattleLayers.Shootable));

    /// <summary>The radius is measured to the nearest point of the target, the angle to its position.</summary>
    public IReadOnlyList<T> FindInSectorY(SectorYData sector) =>
        [.. FindInSphere(new(sector.Position, sector.Radius)).Where(found => IsPositionInSectorY(found.Position, sector))];

    public IReadOnlyList<T> FindInRectY(RectYData rect) =>
        Take(world.Physics.OverlapBox(rect.Position, new(rect.Size.X / 2, RectReach, rect.Size.Y / 2), rect.Rotation, _buffer, BattleLayers.Shootable));

    private static bool IsPositionInSectorY(Vector3 position, SectorYData sector) =>
        Angles.Between((position - sector.Position).CutY(), sector.Direction) <= sector.Angle / 2;

    /// <summary>A copy, because the caller may search again while it handles the result.</summary>
    private List<T> Take(int count)
    {
        var found = new List<T>(count);
        for (var i = 0; i < count; i++)
        {
            if (_buffer[i].GetAbove<T>() is { } owner)
                found.Add(owner);
        }

        Array.Clear(_buffer, 0, count);
        return found;
    }
}
