using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Makes the patches of a grid where a walker fits between the solid things of a map, and makes them anew, tile by
/// tile, where something has changed. Obstacles only close and open patches.
/// <para>A map is laid once, before the runtime would optimise the inner loops. They are marked to be optimised from
/// the start, so it takes 60 ms and not 280.</para>
/// </summary>
internal sealed class GridBuilder
{
    /// <summary>The highest curb that a walker rolls over.</summary>
    private const float Curb = 0.15f;

    /// <summary>
    /// In seconds. A tile is built again when nothing has moved in it for this time. Otherwise, a cart that rolls
    /// through the map would cost several milliseconds in each step.
    /// </summary>
    public const double Rest = 0.2;

    /// <summary>The edge of a tile in patches.</summary>
    private const int Tile = 16;

    private readonly Physics _physics;
    private readonly WalkableGround _ground;
    private readonly List<PathArea> _areas;
    private readonly List<PathObstacle> _obstacles;
    private readonly int _tilesWide;

    /// <summary>The time at which each tile has to be built again; infinity for tiles that are up to date.</summary>
    private readonly double[] _due;

    private readonly List<(Volume Volume, Bounds Bounds)> _solids = [];
    private readonly Stack<int> _open = new();
    private double _nextDue;

    public GridBuilder(Physics physics, WalkableGround ground, List<PathArea> areas, List<PathObstacle> obstacles)
    {
        _physics = physics;
        _ground = ground;
        _areas = areas;
        _obstacles = obstacles;
        var half = ground.Size / 2;
        Grid = new(ground.Transform.Position - half, ground.Transform.Position + half);
        _tilesWide = (Grid.Width + Tile - 1) / Tile;
        _due = new double[_tilesWide * ((Grid.Depth + Tile - 1) / Tile)];
    }

    public WalkableGrid Grid { get; }

    /// <summary>Marks the ground in an area as changed, to be built again at a later time.</summary>
    public void Touch(in Bounds bounds, double due)
    {
        var cells = CellsAt(bounds);
        for (var z = cells.Near / Tile; z <= cells.Far / Tile; z++)
        {
            for (var x = cells.Left / Tile; x <= cells.Right / Tile; x++)
                _due[z * _tilesWide + x] = due;
        }

        _nextDue = Math.Min(_nextDue, due);
    }

    /// <summary>Updates the ground. False if nothing has changed.</summary>
    public bool Refresh(double now)
    {
        if (now < _nextDue)
            return false;
        var changed = false;
        for (var tile = 0; tile < _due.Length; tile++)
        {
            if (_due[tile] > now)
                continue;
            Lay(CellsOf(tile, margin: 0));
            changed = true;
        }

        _nextDue = double.PositiveInfinity;
        for (var tile = 0; tile < _due.Length; tile++)
        {
            if (_due[tile] > now)
            {
                _nextDue = Math.Min(_nextDue, _due[tile]);
                continue;
            }

            // The neighbours link back to what is new.
            Link(CellsOf(tile, margin: 1));
            _due[tile] = double.PositiveInfinity;
        }

        if (!changed)
            return false;
        FindReach();
        Shade(new(0, 0, Grid.Width - 1, Grid.Depth - 1));
        return true;
    }

    /// <summary>Closes and opens the patches in an area according to the current obstacles.</summary>
    public void Shade(in Bounds bounds) => Shade(CellsAt(bounds));

    private readonly record struct Cells(int Left, int Near, int Right, int Far);

    private Cells CellsAt(in Bounds bounds)
    {
        const float room = WalkableGrid.MostRoom + WalkableGrid.Cell;
        var min = (bounds.Min - Grid.Min - new Vector3(room)) / WalkableGrid.Cell;
        var max = (bounds.Max - Grid.Min + new Vector3(room)) / WalkableGrid.Cell;
        return new((int)Math.Max(min.X, 0), (int)Math.Max(min.Z, 0), (int)Math.Min(max.X, Grid.Width - 1), (int)Math.Min(max.Z, Grid.Depth - 1));
    }

    private Cells CellsOf(int tile, int margin)
    {
        var (x, z) = (tile % _tilesWide * Tile, tile / _tilesWide * Tile);
        return new(Math.Max(x - margin, 0), Math.Max(z - margin, 0), Math.Min(x + Tile - 1 + margin, Grid.Width - 1), Math.Min(z + Tile - 1 + margin, Grid.Depth - 1));
    }

    // ---- patches

    private void Lay(Cells cells)
    {
        var room = new Vector3(WalkableGrid.MostRoom, 0, WalkableGrid.MostRoom);
        var min = Grid.Min + new Vector3(cells.Left, 0, cells.Near) * WalkableGrid.Cell - room;
        var max = Grid.Min + new Vector3(cells.Right + 1, 0, cells.Far + 1) * WalkableGrid.Cell + room;
        _solids.Clear();
        foreach (var collider in _physics.Near(min, max with { Y = Grid.Max.Y }))
        {
            if (collider.IsGround && _ground.Layers.Contains(collider.SceneObject.Layer))
                _solids.Add((collider.Volume, collider.Volume.Bounds));
        }

        for (var z = cells.Near; z <= cells.Far; z++)
        {
            for (var x = cells.Left; x <= cells.Right; x++)
                Lay(z * Grid.Width + x);
        }
    }

    /// <summary>Finds the floors of one column, from below.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Lay(int column)
    {
        for (var node = column; node < Grid.Nodes.Length; node += Grid.ColumnCount)
            Grid.Nodes[node].Exists = false;
        var top = Grid.Middle(column) with { Y = Grid.Max.Y };
        var height = Grid.Max.Y - Grid.Min.Y;
        Span<(float Height, Vector3 Normal)> found = stackalloc (float, Vector3)[16];
        var count = 0;
        foreach (ref readonly var solid in CollectionsMarshal.AsSpan(_solids))
        {
            if (count == found.Length)
                break;
            if (top.X < solid.Bounds.Min.X || top.X > solid.Bounds.Max.X || top.Z < solid.Bounds.Min.Z || top.Z > solid.Bounds.Max.Z)
                continue;
            if (solid.Volume.Ray(top, -Vector3.UnitY, height, out var distance, out var normal) && normal.Y > Walkers.Steepest)
                found[count++] = (top.Y - distance, normal);
        }

        found = found[..count];
        found.Sort(static (a, b) => a.Height.CompareTo(b.Height));
        var floor = 0;
        for (var i = 0; i < count && floor < WalkableGrid.MostFloors; i++)
        {
            // Of two grounds in one place the upper one is walked on.
            if (i + 1 < count && found[i + 1].Height - found[i].Height < Curb || !Fits(top with { Y = found[i].Height }, found[i].Normal))
                continue;
            if (floor == Grid.FloorCount)
                Grid.AddFloor();
            ref var node = ref Grid.Nodes[floor++ * Grid.ColumnCount + column];
            node.Exists = true;
            node.Height = found[i].Height;
            node.Slope = new Vector2(found[i].Normal.X, found[i].Normal.Z) / -found[i].Normal.Y;
            node.Areas = AreasAt(top with { Y = node.Height });
            node.Room = RoomAt(top with { Y = node.Height });
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool Fits(Vector3 feet, Vector3 ground)
    {
        var walker = Walker(feet, ground.Y);
        var bounds = walker.Bounds;
        foreach (ref readonly var solid in CollectionsMarshal.AsSpan(_solids))
        {
            if (Vector3.Min(solid.Bounds.Min, bounds.Max) == solid.Bounds.Min && Vector3.Max(solid.Bounds.Max, bounds.Min) == solid.Bounds.Max
                && Volume.Gap(walker, solid.Volume, out _) < 0)
                return false;
        }

        return true;
    }

    /// <summary>The distance to the next wall. Slopes and curbs that can be walked up don't count.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float RoomAt(Vector3 feet)
    {
        var room = WalkableGrid.MostRoom;
        var (low, high) = (feet.Y + 2 * Curb, feet.Y + _ground.WalkerHeight);
        var line = Volume.Capsule(feet with { Y = (low + high) / 2 }, new(0, (high - low) / 2, 0), 0);
        foreach (ref readonly var solid in CollectionsMarshal.AsSpan(_solids))
        {
            if (solid.Bounds.Max.Y < feet.Y + Curb || solid.Bounds.Min.Y > high
                || solid.Bounds.Min.X > feet.X + room || solid.Bounds.Max.X < feet.X - room
                || solid.Bounds.Min.Z > feet.Z + room || solid.Bounds.Max.Z < feet.Z - room)
                continue;
            var gap = Volume.Gap(line, solid.Volume, out var normal);
            if (gap < room && normal.Y <= Walkers.Steepest && low - normal.Y * gap > feet.Y + Curb)
                room = gap;
        }

        return room;
    }

    /// <summary>A walker that stands on a slope, lifted by the curb that it would roll over.</summary>
    private Volume Walker(Vector3 feet, float upward)
    {
        var radius = _ground.WalkerRadius;
        var low = radius / upward + Curb;
        var high = Math.Max(_ground.WalkerHeight - radius, low);
        return Volume.Capsule(feet + new Vector3(0, (low + high) / 2, 0), new(0, (high - low) / 2, 0), radius);
    }

    private uint AreasAt(Vector3 point)
    {
        for (var i = _areas.Count - 1; i >= 0; i--)
        {
            if (Volume.Gap(Volume.Ball(point, Curb), _areas[i].Volume, out _) <= 0)
                return _areas[i].Areas;
        }

        return PathArea.Walking;
    }

    // ---- ways between them

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Link(Cells cells)
    {
        for (var z = cells.Near; z <= cells.Far; z++)
        {
            for (var x = cells.Left; x <= cells.Right; x++)
            {
                for (var node = z * Grid.Width + x; node < Grid.Nodes.Length; node += Grid.ColumnCount)
                {
                    if (!Grid.Nodes[node].Exists)
                        continue;
                    Grid.Link(node, 0, x + 1 < Grid.Width ? NextTo(node, z * Grid.Width + x + 1, Vector2.UnitX) : WalkableGrid.None);
                    Grid.Link(node, 1, z + 1 < Grid.Depth ? NextTo(node, (z + 1) * Grid.Width + x, Vector2.UnitY) : WalkableGrid.None);
                    Grid.Link(node, 2, x > 0 ? NextTo(node, z * Grid.Width + x - 1, -Vector2.UnitX) : WalkableGrid.None);
                    Grid.Link(node, 3, z > 0 ? NextTo(node, (z - 1) * Grid.Width + x, -Vector2.UnitY) : WalkableGrid.None);
                }
            }
        }
    }

    /// <summary>The patch of a neighbouring column that goes on from this one: where they meet they are a curb apart at most.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int NextTo(int node, int column, Vector2 way)
    {
        ref var from = ref Grid.Nodes[node];
        var edge = from.Height + Vector2.Dot(from.Slope, way) * (WalkableGrid.Cell / 2);
        for (var next = column; next < Grid.Nodes.Length; next += Grid.ColumnCount)
        {
            ref var to = ref Grid.Nodes[next];
            if (to.Exists && Math.Abs(to.Height - Vector2.Dot(to.Slope, way) * (WalkableGrid.Cell / 2) - edge) <= Curb)
                return next;
        }

        return WalkableGrid.None;
    }

    // ---- what counts

    /// <summary>Marks everything that can be reached from the starting points, even through closed doors.</summary>
    private void FindReach()
    {
        for (var i = 0; i < Grid.Nodes.Length; i++)
            Grid.Nodes[i].IsReached = false;
        foreach (var start in _ground.Starts)
            Reach(start.Position);
        while (_open.TryPop(out var node))
        {
            for (var direction = 0; direction < 4; direction++)
            {
                var next = Grid.Next(node, direction);
                if (next == WalkableGrid.None || Grid.Nodes[next].IsReached)
                    continue;
                Grid.Nodes[next].IsReached = true;
                _open.Push(next);
            }
        }
    }

    private void Reach(Vector3 point)
    {
        var nearest = WalkableGrid.None;
        var best = float.MaxValue;
        for (var node = 0; node < Grid.Nodes.Length; node++)
        {
            if (!Grid.Nodes[node].Exists || Vector3.DistanceSquared(Grid.Middle(node), point) is var distance && distance >= best)
                continue;
            (best, nearest) = (distance, node);
        }

        if (nearest == WalkableGrid.None || Grid.Nodes[nearest].IsReached)
            return;
        Grid.Nodes[nearest].IsReached = true;
        _open.Push(nearest);
    }

    private void Shade(Cells cells)
    {
        for (var z = cells.Near; z <= cells.Far; z++)
        {
            for (var x = cells.Left; x <= cells.Right; x++)
            {
                for (var node = z * Grid.Width + x; node < Grid.Nodes.Length; node += Grid.ColumnCount)
                {
                    ref var patch = ref Grid.Nodes[node];
                    patch.Open = patch.Exists && patch.IsReached ? patch.Areas : 0;
                    patch.OpenRoom = patch.Room;
                }
            }
        }

        foreach (var obstacle in _obstacles)
        {
            var closed = CellsAt(obstacle.Volume.Bounds);
            Close(new(Math.Max(closed.Left, cells.Left), Math.Max(closed.Near, cells.Near), Math.Min(closed.Right, cells.Right), Math.Min(closed.Far, cells.Far)), obstacle.Volume);
        }
    }

    private void Close(Cells cells, in Volume obstacle)
    {
        for (var z = cells.Near; z <= cells.Far; z++)
        {
            for (var x = cells.Left; x <= cells.Right; x++)
            {
                for (var node = z * Grid.Width + x; node < Grid.Nodes.Length; node += Grid.ColumnCount)
                {
                    ref var patch = ref Grid.Nodes[node];
                    if (patch.Open == 0)
                        continue;
                    var gap = Volume.Gap(Walker(Grid.Middle(node), 1), obstacle, out _);
                    patch.OpenRoom = Math.Min(patch.OpenRoom, gap + _ground.WalkerRadius);
                    if (gap < 0)
                        patch.Open = 0;
                }
            }
        }
    }
}
