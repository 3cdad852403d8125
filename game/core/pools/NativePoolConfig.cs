/*
 * Creates a root with one container for idle objects and one for those in use, in the world that
 * is current at construction.
 */
namespace Vortane.Infrastructure;

/// <summary>Makes the containers of its pool itself, and owns them with everything below them.</summary>
public sealed class NativePoolConfig : IPoolConfig, IDisposable
{
    private readonly SceneObject _rootContainer;
    private bool _isDisposed;

    public NativePoolConfig(int initialCount, int maxCount, string containerName)
    {
        // Not checked here: ScenePool throws when the maximum is zero or negative.
        InitialCount = initialCount;
        MaxCount = maxCount;
        _rootContainer = new SceneObject(World.Current, containerName);
        PoolContainer = new SceneObject(World.Current, "Pool", _rootContainer).Transform;
        ObjectContainer = new SceneObject(World.Current, "Objects", _rootContainer).Transform;
    }

    public Transform PoolContainer { get; }

    public Transform ObjectContainer { get; }

    public int InitialCount { get; }

    public int MaxCount { get; }

    /// <summary>
    /// Takes objects still in use along, as they stand below the same root. A second call throws.
    /// </summary>
    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _isDisposed = true;
        _rootContainer.Destroy();
    }
}
