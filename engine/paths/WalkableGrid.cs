namespace Engine;

/// <summary>
/// The ground of a map as square patches, each with its height and slope, several above each other where there are
/// floors. <see cref="GridBuilder"/> makes it, <see cref="PathSearch"/> walks on it.
/// </summary>
internal sealed class WalkableGrid
{
    /// <summary>The edge of a patch in metres.</summary>
    public const float Cell = 0.4f;

    public const int None = -1;
    public const int MostFloors = 4;

    /// <summary>The widest walkers, in metres from their middle, that still get ways of their own.</summary>
    public const float MostRoom = 1.5f;

    // What a link says about the floor of the neighbour, by its three bits. 0 is no link.
    private static readonly int[] FloorChanges = [0, 0, 1, -1, 2, -2, 3, -3];

    private readonly int[] _offsets;

    public WalkableGrid(Vector3 min, Vector3 max)
    {
        (Min, Max) = (min, max);
        Width = Math.Max((int)((max.X - min.X) / Cell), 1);
        Depth = Math.Max((int)((max.Z - min.Z) / Cell), 1);
        _offsets = [1, Width, -1, -Width];
        Nodes = [];
        AddFloor();
    }

    public struct Node
    {
        /// <summary>In the middle of the patch; meaningless where <see cref="Exists"/> is false.</summary>
        public float Height;

        /// <summary>How much the patch rises with each metre along x and z.</summary>
        public Vector2 Slope;

        /// <summary>Three bits for each neighbour: towards +x, +z, -x and -z.</summary>
        public ushort Links;

        /// <summary>From its middle to the next wall; <see cref="OpenRoom"/> counts the obstacles too.</summary>
        public float Room, OpenRoom;

        /// <summary>The areas that it belongs to.</summary>
        public uint Areas;

        /// <summary>The same, but none while it is closed by an obstacle or can't be reached.</summary>
        public uint Open;

        public ushort X, Z;
        public bool Exists, IsReached;
    }

    public Vector3 Min { get; }
    public Vector3 Max { get; }
    public int Width { get; }
    public int Depth { get; }

    /// <summary>Floor by floor, on each row by row along z.</summary>
    public Node[] Nodes { get; private set; }

    public int FloorCount { get; private set; }

    public int ColumnCount => Width * Depth;

    /// <summary>Whether a walker may enter a patch and has the room there that it needs, where that is more than the usual.</summary>
    public bool IsOpen(int node, uint areas, float room) => (Nodes[node].Open & areas) != 0 && Nodes[node].OpenRoom >= room;

    public void AddFloor()
    {
        var nodes = Nodes;
        Array.Resize(ref nodes, nodes.Length + ColumnCount);
        for (var i = Nodes.Length; i < nodes.Length; i++)
        {
            nodes[i].X = (ushort)(i % ColumnCount % Width);
            nodes[i].Z = (ushort)(i % ColumnCount / Width);
        }

        Nodes = nodes;
        FloorCount++;
    }

    public Vector3 Middle(int node)
    {
        ref var patch = ref Nodes[node];
        return new(Min.X + (patch.X + 0.5f) * Cell, patch.Height, Min.Z + (patch.Z + 0.5f) * Cell);
    }

    /// <summary>The neighbour that one can walk on to, whether it is open or not. Directions: +x, +z, -x, -z.</summary>
    public int Next(int node, int direction)
    {
        var link = Nodes[node].Links >> (direction * 3) & 7;
        return link == 0 ? None : node + _offsets[direction] + FloorChanges[link] * ColumnCount;
    }

    public void Link(int node, int direction, int next)
    {
        var links = Nodes[node].Links & ~(7 << (direction * 3));
        if (next != None)
            links |= Array.IndexOf(FloorChanges, (next - node - _offsets[direction]) / ColumnCount, 1) << (direction * 3);
        Nodes[node].Links = (ushort)links;
    }

    /// <summary>The point on a patch that is nearest to another one.</summary>
    public Vector3 NearestOn(int node, Vector3 point)
    {
        var middle = Middle(node);
        var slope = Nodes[node].Slope;
        var half = new Vector2(Cell / 2);
        var center = new Vector2(middle.X, middle.Z);
        var away = new Vector2(point.X, point.Z) - center;
        var at = Vector2.Clamp(away, -half, half);
        // On a slope the nearest point lies a little towards the side that rises to it.
        at = Vector2.Clamp(at + slope * ((point.Y - middle.Y - Vector2.Dot(at, slope)) / (1 + slope.LengthSquared())), -half, half);
        return new(center.X + at.X, middle.Y + Vector2.Dot(at, slope), center.Y + at.Y);
    }

    /// <summary>The open patch of some areas that is nearest to a point, searched outwards ring by ring.</summary>
    /// <param name="islands">Only patches of one island, when given.</param>
    public int Nearest(Vector3 point, float radius, uint areas, float room, out Vector3 found, int[]? islands = null, int island = 0)
    {
        found = point;
        var nearest = None;
        var best = radius;
        var x = (int)MathF.Floor((point.X - Min.X) / Cell);
        var z = (int)MathF.Floor((point.Z - Min.Z) / Cell);
        var last = (int)Math.Min(radius / Cell + 1, Width + Depth + Math.Max(Math.Abs(x), Math.Abs(z)));
        for (var ring = 0; ring <= last && (ring - 1) * Cell <= best; ring++)
        {
            for (var row = Math.Max(z - ring, 0); row <= Math.Min(z + ring, Depth - 1); row++)
            {
                // The first and the last row are whole, of the others only the ends are new.
                var step = row == z - ring || row == z + ring || ring == 0 ? 1 : 2 * ring;
                for (var column = x - ring; column <= x + ring; column += step)
                {
                    if (column < 0 || column >= Width)
                        continue;
                    for (var node = row * Width + column; node < Nodes.Length; node += ColumnCount)
                    {
                        if (!IsOpen(node, areas, room) || islands is not null && islands[node] != island)
                            continue;
                        var candidate = NearestOn(node, point);
                        var distance = Vector3.Distance(candidate, point);
                        if (distance > best || distance == best && nearest != None)
                            continue;
                        (best, nearest, found) = (distance, node, candidate);
                    }
                }
            }
        }

        return nearest;
    }

    /// <summary>Whether a straight line leads from one patch to another over open ground.</summary>
    public bool CanWalk(int from, Vector3 start, int to, Vector3 end, uint areas, float room)
    {
        var way = new Vector2(end.X - start.X, end.Z - start.Z);
        var (stepX, stepZ) = (way.X > 0 ? 0 : 2, way.Y > 0 ? 1 : 3);
        // Parts of the way at which it enters the next column and row.
        var acrossX = Math.Abs(way.X) > 1e-6f ? Cell / Math.Abs(way.X) : float.PositiveInfinity;
        var acrossZ = Math.Abs(way.Y) > 1e-6f ? Cell / Math.Abs(way.Y) : float.PositiveInfinity;
        var nextX = FirstEdge(start.X - Min.X, Nodes[from].X, way.X);
        var nextZ = FirstEdge(start.Z - Min.Z, Nodes[from].Z, way.Y);
        var leftX = Math.Abs(Nodes[to].X - Nodes[from].X);
        var leftZ = Math.Abs(Nodes[to].Z - Nodes[from].Z);
        var at = from;
        while (leftX + leftZ > 0)
        {
            if (leftZ == 0 || leftX > 0 && nextX < nextZ)
            {
                at = Next(at, stepX);
                nextX += acrossX;
                leftX--;
            }
            else
            {
                at = Next(at, stepZ);
                nextZ += acrossZ;
                leftZ--;
            }

            if (at == None || !IsOpen(at, areas, room))
                return false;
        }

        return at == to;

        static float FirstEdge(float place, int cell, float way) =>
            Math.Abs(way) <= 1e-6f ? float.PositiveInfinity : ((way > 0 ? cell + 1 : cell) * Cell - place) / way;
    }
}
