/*
 * Builds a flat ring of coloured strips, one for each damage zone, and keeps it by config in the
 * world's slot. Build fills the world's shared MeshHelper buffers zone by zone, then copies them
 * into the mesh. Calls with the same key get the same mesh object, so changing it changes it for
 * all its users.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>The rings of all kinds of units that have been seen, each built once in each world.</summary>
public sealed class DamageZoneMeshCache
{
    private const float AngleStep = 10, InnerSize = 1.2f, OutSize = 1.3f, SelectedSize = 1.7f;

    private readonly Dictionary<DamageZonesConfig, DamageZoneMesh> _cache = [];

    public static DamageZoneMesh Get(World world, DamageZonesConfig config)
    {
        var cache = world.Slot<DamageZoneMeshCache>()._cache;
        if (!cache.TryGetValue(config, out var mesh))
            cache[config] = mesh = Build(world.Slot<MeshHelper>(), config);
        return mesh;
    }

    private static DamageZoneMesh Build(MeshHelper room, DamageZonesConfig config)
    {
        // Other builders use these buffers too, so leftovers must go first.
        room.Clear();
        var shapes = new List<DamageZoneBlendShape>();
        foreach (var zone in config.AllZones)
        {
            // Even, because vertices are added in pairs; MakeShape relies on this to find the
            // outer ones.
            var first = room.VerticesCache.Count;
            AddStrip(room, zone);
            shapes.Add(MakeShape(room, zone, first));
        }

        var mesh = new Mesh { Vertices = [.. room.VerticesCache], Triangles = [.. room.TrianglesCache], Colors = [.. room.VerticesColorCache] };
        mesh.RecalculateNormals();
        // The largest size that it can have.
        mesh.Bounds = Bounds.Around([new Vector3(-SelectedSize, 0, -SelectedSize), new Vector3(SelectedSize, 0, SelectedSize)]);
        return new DamageZoneMesh(mesh, shapes);
    }

    private static void AddStrip(MeshHelper room, DamageZone zone)
    {
        var (angle, end) = (zone.OffsetAngle - zone.HalfSizeAngle, zone.OffsetAngle + zone.HalfSizeAngle);
        // An empty zone adds no vertices but still gets a shape with empty arrays, so shapes stay
        // in step with the zones.
        if (angle >= end)
            return;
        AddPair(room, angle, zone.Color);
        while (angle < end)
        {
            var b = room.VerticesCache.Count - 2;
            angle += AngleStep;
            // The last step is cut at the zone's end: from -12 to 12 degrees the pairs stand at
            // -12, -2, 8 and 12.
            AddPair(room, Math.Min(angle, end), zone.Color);
            // Two triangles join the previous pair, b and b + 1, to the new one, b + 2 and b + 3.
            room.TrianglesCache.AddRange([(ushort)b, (ushort)(b + 1), (ushort)(b + 2), (ushort)(b + 1), (ushort)(b + 3), (ushort)(b + 2)]);
        }
    }

    /// <summary>Inner vertices have even indexes, outer ones odd.</summary>
    private static void AddPair(MeshHelper room, float angle, Color color)
    {
        var direction = Vector3.UnitZ.RotateY(angle);
        room.VerticesCache.AddRange([direction * InnerSize, direction * OutSize]);
        room.VerticesColorCache.AddRange([color, color]);
    }

    private static DamageZoneBlendShape MakeShape(MeshHelper room, DamageZone zone, int first)
    {
        int[] outer = [.. Enumerable.Range(first, room.VerticesCache.Count - first).Where(index => index % 2 == 1)];
        Vector3[] poses = [.. outer.Select(index => room.VerticesCache[index])];
        // Only the outer edge moves and changes colour: from radius 1.3 and transparent to 1.7 in
        // the zone's colour, so weight 0.5 puts it at 1.5.
        return new DamageZoneBlendShape(zone.Color.WithAlpha(0), zone.Color, outer, poses, [.. poses.Select(pose => Vector3.Normalize(pose) * SelectedSize)]);
    }
}
