namespace Engine;

/// <summary>
/// Where a walker can go that may use some areas and needs some room: the open neighbours of each patch, and which
/// patches hang together, so that there is no search for what can't be reached.
/// </summary>
internal sealed class Walkways(WalkableGrid grid, uint areas, float room)
{
    private readonly Stack<int> _next = new();
    private readonly int[] _offsets = [1, grid.Width, -1, -grid.Width, grid.Width + 1, grid.Width - 1, -grid.Width - 1, 1 - grid.Width];

    public uint Areas => areas;

    public float Room => room;

    /// <summary>One bit for each neighbour of a patch: +x, +z, -x, -z, then the corners between them.</summary>
    public byte[] Open { get; private set; } = [];

    /// <summary>A number for each patch, the same for those with a way between them.</summary>
    public int[] Islands { get; private set; } = [];

    public bool IsStale { get; set; } = true;

    public int Next(int node, int direction)
    {
        if (grid.FloorCount == 1)
            return node + _offsets[direction];
        return direction < 4 ? grid.Next(node, direction) : grid.Next(grid.Next(node, direction - 4), (direction - 3) % 4);
    }

    public void Refresh()
    {
        if (!IsStale)
            return;
        IsStale = false;
        if (Open.Length != grid.Nodes.Length)
            (Open, Islands) = (new byte[grid.Nodes.Length], new int[grid.Nodes.Length]);
        for (var node = 0; node < Open.Length; node++)
            Open[node] = (byte)FindOpen(node);
        Array.Clear(Islands);
        var island = 0;
        for (var node = 0; node < Islands.Length; node++)
        {
            if (Islands[node] == 0 && IsOpen(node))
                Flood(node, ++island);
        }
    }

    private bool IsOpen(int node) => node != WalkableGrid.None && grid.IsOpen(node, areas, room);

    private int FindOpen(int node)
    {
        if (!IsOpen(node))
            return 0;
        var open = 0;
        for (var direction = 0; direction < 4; direction++)
        {
            if (IsOpen(grid.Next(node, direction)))
                open |= 1 << direction;
        }

        // A corner is passed only where both ways round it are free.
        for (var direction = 0; direction < 4; direction++)
        {
            var second = (direction + 1) % 4;
            if ((open & 1 << direction) == 0 || (open & 1 << second) == 0)
                continue;
            var corner = grid.Next(grid.Next(node, direction), second);
            if (IsOpen(corner) && grid.Next(grid.Next(node, second), direction) == corner)
                open |= 1 << (direction + 4);
        }

        return open;
    }

    private void Flood(int first, int island)
    {
        Islands[first] = island;
        _next.Push(first);
        while (_next.TryPop(out var node))
        {
            for (var direction = 0; direction < 4; direction++)
            {
                if ((Open[node] & 1 << direction) == 0 || Next(node, direction) is var next && Islands[next] != 0)
                    continue;
                Islands[next] = island;
                _next.Push(next);
            }
        }
    }
}
