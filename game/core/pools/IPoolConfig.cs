namespace Vortane.Infrastructure;

/// <summary>Where a pool keeps its objects, and how many.</summary>
public interface IPoolConfig
{
    /// <summary>Idle objects wait below it; none is the root of the scene.</summary>
    Transform? PoolContainer { get; }

    /// <summary>Objects that are handed out live below it; none is the root of the scene.</summary>
    Transform? ObjectContainer { get; }

    /// <summary>So many are made at once.</summary>
    int InitialCount { get; }

    /// <summary>So many may be idle; what comes back beyond that is destroyed.</summary>
    int MaxCount { get; }
}
