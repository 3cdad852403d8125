namespace Vortane.Infrastructure;

/// <summary>A pool whose objects come back by themselves when they have finished.</summary>
public class AutoReleasingScenePool<T> : ScenePool<T> where T : SceneComponent, IPoolObject, IAutoReleased
{
    // Stored, so that handing out an object allocates nothing.
    private Action<IAutoReleased>? _release;

    public AutoReleasingScenePool(ITemplateInstanceProvider<T> instanceProvider, IPoolConfig config) : base(instanceProvider, config)
    {
    }

    public AutoReleasingScenePool(Func<T> createObject, Action<T> destroyObject, IPoolConfig config) : base(createObject, destroyObject, config)
    {
    }

    public AutoReleasingScenePool(Func<T> createObject, Action<T> destroyObject, Transform? poolContainer, Transform? objectContainer, int initialCount, int maxCount)
        : base(createObject, destroyObject, poolContainer, objectContainer, initialCount, maxCount)
    {
    }

    /// <summary>Ignores objects of other types.</summary>
    public void Release(IAutoReleased autoReleased)
    {
        // Through the base type: here the overload would be this very method again.
        ScenePool<T> pool = this;
        if (autoReleased is T poolObject)
            pool.Release(poolObject);
    }

    // Subscribed before the activation: an object without any lifetime ends as it is activated.
    private protected override void OnActivating(T poolObject) => poolObject.ReadyForRelease += _release ??= Release;

    protected override void OnGetting(T poolObject) => OnGettingAutoReleased(poolObject);

    protected override void OnReleasing(T poolObject)
    {
        poolObject.ReadyForRelease -= _release;
        OnReleasingAutoReleased(poolObject);
    }

    protected virtual void OnGettingAutoReleased(T poolObject)
    {
    }

    protected virtual void OnReleasingAutoReleased(T poolObject)
    {
    }
}
