namespace Engine;

/// <summary>Finds the shortest path on a grid and removes unnecessary corners. It keeps its buffers between searches.</summary>
internal sealed class PathSearch(WalkableGrid grid)
{
    private const float Diagonal = 1.41421356f;

    /// <summary>
    /// The weight of the remaining distance to the goal. With it, the search visits a third of the ground, and paths
    /// become 1 % longer.
    /// </summary>
    private const float Haste = 1.3f;

    private readonly List<Walkways> _walkways = [];
    private readonly PriorityQueue<int, float> _queue = new();
    private readonly List<int> _way = [];
    private Visit[] _visits = [];
    private int _search;

    private struct Visit
    {
        public float Cost;
        public int From, Search;
        public bool IsDone;
    }

    /// <summary>Call it after ground was opened or closed.</summary>
    public void Forget()
    {
        foreach (var ways in _walkways)
            ways.IsStale = true;
    }

    /// <summary>
    /// Finds a way for a walker that needs more room than others. Its ends lie where there is that room, as near as one
    /// can walk to the places that were asked for.
    /// </summary>
    /// <returns>None when the way would lead nowhere: the walker is in a corner, or at the nearest point already.</returns>
    public PathResult FindWide(int from, Vector3 start, int to, Vector3 end, uint areas, float room, List<Vector3> corners)
    {
        var ways = WaysOver(areas, room);
        var (first, last) = (start, end);
        var wideFrom = FindRoom(from, ways, ref first);
        if (wideFrom == WalkableGrid.None)
            return PathResult.None;
        var wideTo = FindRoom(to, ways, ref last, ways.Islands[wideFrom]);
        if (wideTo == WalkableGrid.None && FindRoom(to, ways, ref last) is var beyond and not WalkableGrid.None
            && FindRoom(from, ways, ref first, ways.Islands[beyond]) is var other and not WalkableGrid.None)
            (wideFrom, wideTo) = (other, beyond);
        if (wideTo != WalkableGrid.None)
            return Find(wideFrom, first, wideTo, last, areas, room, corners);

        var distance = Vector3.Distance(start, end);
        wideTo = grid.Nearest(end, distance, areas, room, out last, ways.Islands, ways.Islands[wideFrom]);
        if (wideTo == WalkableGrid.None || Vector3.Distance(last, end) > distance - 1)
            return PathResult.None;
        Find(wideFrom, first, wideTo, last, areas, room, corners);
        return PathResult.Partial;
    }

    /// <summary>
    /// The patch with enough room that a walker reaches from another one with less. The nearest might lie behind a
    /// wall, or beyond the gap in which the walker is stuck: so the search goes where it is widest all along.
    /// </summary>
    /// <param name="point">Where on the patch; moved when that is another one.</param>
    /// <param name="island">Only a patch of this one counts; 0 for any.</param>
    private int FindRoom(int from, Walkways ways, ref Vector3 point, int island = 0)
    {
        const int farthest = 200;
        if (IsRight(from))
            return from;
        Begin();
        _queue.Clear();
        // The room of the first patch does not count: from the throat of a gap the search has to see which side opens.
        _visits[from] = new() { Search = _search, Cost = float.MaxValue };
        _queue.Enqueue(from, 0);
        for (var seen = 0; seen < farthest && _queue.TryDequeue(out var node, out _);)
        {
            if (IsRight(node))
            {
                point = grid.Middle(node);
                return node;
            }

            for (var direction = 0; direction < 4; direction++)
            {
                var next = grid.Next(node, direction);
                if (next == WalkableGrid.None || !grid.IsOpen(next, ways.Areas, 0) || _visits[next].Search == _search)
                    continue;
                var width = Math.Min(_visits[node].Cost, grid.Nodes[next].OpenRoom);
                _visits[next] = new() { Search = _search, Cost = width };
                // Of equally wide ways the shorter one.
                _queue.Enqueue(next, ++seen * 1e-5f - width);
            }
        }

        return WalkableGrid.None;

        bool IsRight(int node) => ways.Islands[node] != 0 && (island == 0 || ways.Islands[node] == island);
    }

    /// <param name="from">A patch, and the point on it where the path begins.</param>
    public PathResult Find(int from, Vector3 start, int to, Vector3 end, uint areas, float room, List<Vector3> corners)
    {
        var ways = WaysOver(areas, room);
        var result = PathResult.Complete;
        if (ways.Islands[from] != ways.Islands[to])
        {
            result = PathResult.Partial;
            to = grid.Nearest(end, Vector3.Distance(start, end) + WalkableGrid.Cell, areas, room, out end, ways.Islands, ways.Islands[from]);
        }

        corners.Add(start);
        if (!grid.CanWalk(from, start, to, end, areas, room))
        {
            Search(ways, from, to);
            Pull(start, end, ways, corners);
        }

        corners.Add(end);
        return result;
    }

    private Walkways WaysOver(uint areas, float room)
    {
        foreach (var known in _walkways)
        {
            if (known.Areas != areas || known.Room != room)
                continue;
            known.Refresh();
            return known;
        }

        var ways = new Walkways(grid, areas, room);
        _walkways.Add(ways);
        ways.Refresh();
        return ways;
    }

    private void Begin()
    {
        if (_visits.Length != grid.Nodes.Length)
            _visits = new Visit[grid.Nodes.Length];
        _search++;
    }

    /// <summary>Finds the patches from the start to the goal.</summary>
    private void Search(Walkways ways, int from, int to)
    {
        Begin();
        _queue.Clear();
        // Searched from the goal, so that the way back leads from the start.
        _visits[to] = new() { From = WalkableGrid.None, Search = _search };
        _queue.Enqueue(to, 0);
        var (goalX, goalZ) = (grid.Nodes[from].X, grid.Nodes[from].Z);
        while (_queue.TryDequeue(out var node, out _) && node != from)
        {
            ref var visit = ref _visits[node];
            if (visit.IsDone)
                continue;
            visit.IsDone = true;
            for (var open = (uint)ways.Open[node]; open != 0; open &= open - 1)
            {
                var direction = BitOperations.TrailingZeroCount(open);
                var next = ways.Next(node, direction);
                var cost = visit.Cost + (direction < 4 ? 1 : Diagonal);
                ref var known = ref _visits[next];
                if (known.Search == _search && (known.IsDone || known.Cost <= cost))
                    continue;
                known = new() { Cost = cost, From = node, Search = _search };
                var x = Math.Abs(grid.Nodes[next].X - goalX);
                var z = Math.Abs(grid.Nodes[next].Z - goalZ);
                _queue.Enqueue(next, cost + Haste * (Math.Max(x, z) + (Diagonal - 1) * Math.Min(x, z)));
            }
        }

        _way.Clear();
        for (var node = from; node != WalkableGrid.None; node = _visits[node].From)
            _way.Add(node);
    }

    /// <summary>
    /// Removes unnecessary corners: from each corner, the path goes straight to the farthest patch that can be reached
    /// this way.
    /// </summary>
    private void Pull(Vector3 start, Vector3 end, Walkways ways, List<Vector3> corners)
    {
        var last = _way.Count - 1;
        var at = start;
        for (var i = 0; i < last;)
        {
            var seen = i + 1;
            var step = 1;
            // Doubles the distance while the way is free, then finds the last free patch by bisection.
            while (seen < last && IsFree(Math.Min(seen + step, last)))
            {
                seen = Math.Min(seen + step, last);
                step *= 2;
            }

            for (step = Math.Min(step, last - seen); step > 0; step /= 2)
            {
                if (seen + step <= last && IsFree(seen + step))
                    seen += step;
            }

            if (seen == last)
                return;
            at = grid.Middle(_way[seen]);
            corners.Add(at);
            i = seen;

            bool IsFree(int place) => grid.CanWalk(_way[i], at, _way[place], place == last ? end : grid.Middle(_way[place]), ways.Areas, ways.Room);
        }
    }
}
