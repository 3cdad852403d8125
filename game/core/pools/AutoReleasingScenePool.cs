namespace Vortane.Infrastructure;

/// <summary>A pool whose objects come back by themselves when they have finished.</summary>
public class AutoReleasingScenePool<T> : ScenePool<T> where T : SceneComponent, IPoolObject, IAutoReleased
{
    // Kept, so that handing an object out allocates nothing.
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

    /// <summary>Ignores what is of another kind.</summary>
    public void Release(IAutoReleased autoReleased)
    {
        // As the base sees itself: here this very method would be taken again.
        ScenePool<T> pool = this;
        if (autoReleased is T poolObject)
            pool.Release(poolObject);
    }

    // One that lives for no time at all ends as it is activated.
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
