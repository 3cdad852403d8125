namespace Engine;

/// <summary>
/// Finds paths on the ground of the loaded map. The ground comes from a <see cref="WalkableGround"/>; each
/// <see cref="PathObstacle"/> closes its area while it is switched on. Areas are bits: pass all of them (-1) or those
/// that a walker may use.
/// </summary>
public sealed class Paths
{
    /// <summary>
    /// The distance that the ends of a path can have to the ground: they can be at the feet of a unit that jumps, or in
    /// the middle of one that stands.
    /// </summary>
    private const float Grasp = 2;

    /// <summary>How exactly widths are told apart.</summary>
    private const float Squeeze = 0.01f;

    private readonly World _world;
    private readonly List<PathArea> _areas = [];
    private readonly List<PathObstacle> _obstacles = [];
    private readonly List<PathObstacle> _moved = [];
    private WalkableGround? _ground;
    private GridBuilder? _builder;
    private PathSearch? _search;

    internal Paths(World world) => _world = world;

    /// <summary>Finds the nearest walkable point within a radius in any direction.</summary>
    /// <param name="found">The original point if there is none.</param>
    public bool Nearest(Vector3 point, float radius, int areas, out Vector3 found)
    {
        Refresh();
        found = point;
        return _builder is not null && _builder.Grid.Nearest(point, radius, (uint)areas, 0, out found) != WalkableGrid.None;
    }

    /// <summary>
    /// Finds the shortest path between two points. If the goal can't be reached, the path is partial. Wide walkers get
    /// a path with enough distance to walls, whose ends have enough space, too.
    /// </summary>
    /// <param name="path">The object for the result. It can be reused.</param>
    /// <param name="radius">The radius of a walker that is wider than the ground was built for, up to 1.5.</param>
    public PathResult Find(Vector3 from, Vector3 to, int areas, WalkPath path, float radius = 0)
    {
        Refresh();
        path.Corners.Clear();
        path.Result = PathResult.None;
        if (_builder is null)
            return PathResult.None;
        var room = radius <= _ground!.WalkerRadius + Squeeze ? 0 : Math.Min(radius, WalkableGrid.MostRoom) - Squeeze;
        var start = _builder.Grid.Nearest(from, Grasp, (uint)areas, 0, out from);
        var end = _builder.Grid.Nearest(to, Grasp, (uint)areas, 0, out to);
        if (start == WalkableGrid.None || end == WalkableGrid.None)
            return PathResult.None;
        if (room > 0 && _search!.FindWide(start, from, end, to, (uint)areas, room, path.Corners) is var result and not PathResult.None)
            return path.Result = result;
        // Where there is no room by this measure the walker goes as slimmer ones do: patches tell only roughly how wide a gap is.
        return path.Result = _search!.Find(start, from, end, to, (uint)areas, 0, path.Corners);
    }

    /// <summary>
    /// Applies changes of the ground. The world calls this in each tick, so that the ground of a map is built while it
    /// loads and not for the first path.
    /// </summary>
    internal void Refresh()
    {
        _world.Physics.Refresh();
        if (_ground is null)
            return;
        if (_builder is null)
        {
            _builder = new(_world.Physics, _ground, _areas, _obstacles);
            _search = new(_builder.Grid);
        }

        var changed = _moved.Count > 0;
        foreach (var obstacle in _moved)
        {
            obstacle.IsStale = false;
            var before = obstacle.Volume.Bounds;
            if (obstacle.IsWorking)
                obstacle.Volume = obstacle.Measure();
            _builder.Shade(before);
            _builder.Shade(obstacle.Volume.Bounds);
        }

        _moved.Clear();
        if (_builder.Refresh(_world.Clock.Now) || changed)
            _search!.Forget();
    }

    internal void Lay(WalkableGround ground)
    {
        if (_ground is not null && _ground != ground)
            _world.Log.Warning($"{ground} takes the place of {_ground}: there is one walkable ground at a time. Remove one, or make one of them large enough for both.");
        _ground = ground;
        _builder = null;
    }

    internal void Lift(WalkableGround ground)
    {
        if (_ground != ground)
            return;
        _ground = null;
        _builder = null;
    }

    /// <summary>Call it after a solid collider without a body was added, removed or moved.</summary>
    internal void Touch(in Bounds bounds, int layer)
    {
        if (_ground is not null && _ground.Layers.Contains(layer))
            _builder?.Touch(bounds, _world.Clock.Now + GridBuilder.Rest);
    }

    internal void Add(PathArea area)
    {
        _areas.Add(area);
        _builder?.Touch(area.Volume.Bounds, _world.Clock.Now);
    }

    internal void Remove(PathArea area)
    {
        _areas.Remove(area);
        _builder?.Touch(area.Volume.Bounds, _world.Clock.Now);
    }

    internal void Add(PathObstacle obstacle)
    {
        _obstacles.Add(obstacle);
        Move(obstacle);
    }

    internal void Remove(PathObstacle obstacle)
    {
        _obstacles.Remove(obstacle);
        Move(obstacle);
    }

    internal void Move(PathObstacle obstacle)
    {
        if (obstacle.IsStale)
            return;
        obstacle.IsStale = true;
        _moved.Add(obstacle);
    }
}
