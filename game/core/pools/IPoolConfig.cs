namespace Vortane.Infrastructure;

/// <summary>Where a pool keeps its objects, and how many.</summary>
public interface IPoolConfig
{
    /// <summary>The parent of idle objects; none is the root of the scene.</summary>
    Transform? PoolContainer { get; }

    /// <summary>The parent of objects in use; none is the root of the scene.</summary>
    Transform? ObjectContainer { get; }

    /// <summary>The number of objects that are made at once.</summary>
    int InitialCount { get; }

    /// <summary>The maximum number of idle objects. Further ones are destroyed when they are returned.</summary>
    int MaxCount { get; }
}
