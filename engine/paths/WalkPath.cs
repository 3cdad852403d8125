namespace Engine;

/// <summary>A way to walk. Keep one and use it for every question: then asking allocates nothing.</summary>
public sealed class WalkPath
{
    /// <summary>From the start to the goal, both included, in straight lines. Empty without a path.</summary>
    public List<Vector3> Corners { get; } = [];

    public PathResult Result { get; internal set; }
}
