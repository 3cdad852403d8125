namespace Vortane.Infrastructure;

/// <summary>
/// Keeps idle copies of scene objects, inactive below one container, and hands them out below another. The limit
/// applies only to idle ones. Its owner disposes it; objects in use stay then.
/// </summary>
public class ScenePool<T> : IPool<T> where T : SceneComponent, IPoolObject
{
    private readonly Func<T> _createObject;
    private readonly Action<T> _destroyObject;
    private readonly Transform? _poolContainer;
    private readonly Transform? _objectContainer;
    private readonly int _maxCount;
    private readonly List<T> _idle;

    /// <summary>
    /// All objects that are not in use: the idle ones, and those that are being returned from inside their own hooks.
    /// </summary>
    private readonly HashSet<T> _back = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// Objects that are being handed out right now. One that is returned meanwhile must not be handed out again before
    /// that is over.
    /// </summary>
    private readonly List<T> _leaving = [];

    public ScenePool(ITemplateInstanceProvider<T> instanceProvider, IPoolConfig config)
        : this(instanceProvider.Instantiate, instanceProvider.Destroy, config)
    {
    }

    public ScenePool(Func<T> createObject, Action<T> destroyObject, IPoolConfig config)
        : this(createObject, destroyObject, config.PoolContainer, config.ObjectContainer, config.InitialCount, config.MaxCount)
    {
    }

    public ScenePool(Func<T> createObject, Action<T> destroyObject, Transform? poolContainer, Transform? objectContainer, int initialCount, int maxCount)
    {
        ArgumentNullException.ThrowIfNull(createObject);
        ArgumentNullException.ThrowIfNull(destroyObject);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(maxCount);
        _createObject = createObject;
        _destroyObject = destroyObject;
        _poolContainer = poolContainer;
        _objectContainer = objectContainer;
        _maxCount = maxCount;
        _idle = new List<T>(initialCount);
        for (var i = 0; i < initialCount; i++)
            Release(createObject());
    }

    public virtual T Get()
    {
        var poolObject = Take();
        _leaving.Add(poolObject);
        try
        {
            Move(poolObject, _objectContainer);
            poolObject.OnGet();
            // Each of these steps may return the object to the pool: then the caller gets it inactive.
            if (!_back.Contains(poolObject))
                OnActivating(poolObject);
            if (!_back.Contains(poolObject))
                poolObject.SceneObject.Active = true;
            if (!_back.Contains(poolObject))
                OnGetting(poolObject);
        }
        finally
        {
            _leaving.Remove(poolObject);
            if (_back.Contains(poolObject))
                Store(poolObject);
        }

        return poolObject;
    }

    /// <summary>Takes an object back. A second release only warns: otherwise two owners would get the same object.</summary>
    public virtual void Release(T poolObject)
    {
        if (!poolObject.Exists())
            throw new ArgumentNullException(nameof(ScenePool<T>), "Release Null Object");
        if (!_back.Add(poolObject))
        {
            poolObject.World.Log.Warning($"{poolObject} was released, but is in its pool already.");
            return;
        }

        poolObject.SceneObject.Get<NetObject>()?.Silence();
        try
        {
            OnReleasing(poolObject);
            poolObject.OnRelease();
            poolObject.SceneObject.Active = false;
            Move(poolObject, _poolContainer);
        }
        catch
        {
            _back.Remove(poolObject);
            throw;
        }

        if (!_leaving.Contains(poolObject))
            Store(poolObject);
    }

    /// <summary>Destroys all that is idle.</summary>
    public virtual void Dispose()
    {
        while (TryTakeIdle(out var poolObject))
            _destroyObject(poolObject);
        GC.SuppressFinalize(this);
    }

    /// <summary>Runs when the object is ready and active.</summary>
    protected virtual void OnGetting(T poolObject)
    {
    }

    /// <summary>Runs after the object's own <see cref="IPoolObject.OnGet"/>, before it is activated.</summary>
    private protected virtual void OnActivating(T poolObject)
    {
    }

    /// <summary>Runs before the object's own <see cref="IPoolObject.OnRelease"/>.</summary>
    protected virtual void OnReleasing(T poolObject)
    {
    }

    private static void Move(T poolObject, Transform? container) =>
        poolObject.SceneObject.SetParent(container.OrNull()?.SceneObject, keepWorld: false);

    private void Store(T poolObject)
    {
        if (_idle.Count < _maxCount)
        {
            _idle.Add(poolObject);
            return;
        }

        _back.Remove(poolObject);
        _destroyObject(poolObject);
    }

    private T Take()
    {
        if (TryTakeIdle(out var idle))
            return idle;
        var made = _createObject();
        if (!made.Exists())
            throw new ArgumentNullException(nameof(ScenePool<T>), "The template gave no object.");
        return made;
    }

    /// <summary>Drops idle objects that were destroyed meanwhile, with their scene for example.</summary>
    private bool TryTakeIdle([NotNullWhen(true)] out T? poolObject)
    {
        while (_idle.Count > 0)
        {
            poolObject = _idle[^1];
            _idle.RemoveAt(_idle.Count - 1);
            _back.Remove(poolObject);
            if (poolObject.Exists())
                return true;
        }

        poolObject = null;
        return false;
    }
}
