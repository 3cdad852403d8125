namespace Vortane.Infrastructure;

/// <summary>A pool that belongs to a scene object and ends with it. It is filled at its first use.</summary>
public abstract class ScenePoolBaseComponent<TPool, T> : SceneComponent, IPool<T> where TPool : class, IPool<T>
{
    [Authored] public ReferencePoolConfig Config = new();

    private TPool? _poolCache;

    private TPool Pool => _poolCache ??= CreatePool();

    public virtual T Get()
    {
        var poolObject = Pool.Get();
        OnGetting(poolObject);
        return poolObject;
    }

    public virtual void Release(T poolObject)
    {
        OnReleasing(poolObject);
        Pool.Release(poolObject);
    }

    /// <summary>Destroys the object that it stands on.</summary>
    public virtual void Dispose()
    {
        SceneObject.Destroy();
        GC.SuppressFinalize(this);
    }

    protected abstract TPool CreatePool();

    /// <summary>Runs when the object is ready and active.</summary>
    protected virtual void OnGetting(T poolObject)
    {
    }

    /// <summary>Runs before anything else happens to the object.</summary>
    protected virtual void OnReleasing(T poolObject)
    {
    }

    protected override void WhenDestroyed() => _poolCache?.Dispose();
}
