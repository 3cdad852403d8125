namespace Engine;

/// <summary>A path to walk. Reuse one for all searches to avoid allocations.</summary>
public sealed class WalkPath
{
    /// <summary>The corners of the path, including the start and the goal. Empty if there is no path.</summary>
    public List<Vector3> Corners { get; } = [];

    public PathResult Result { get; internal set; }
}
