namespace Engine;

public enum PathResult
{
    /// <summary>There is no walkable ground at one of the ends; the path has no corners.</summary>
    None,

    /// <summary>The path ends at the reachable point that is nearest to the goal.</summary>
    Partial,

    Complete,
}
