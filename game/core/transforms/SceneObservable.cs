namespace Vortane.Infrastructure;

/// <summary>Checks one value of a transform in every frame and reports each change once.</summary>
public abstract class SceneObservable : Component
{
    /// <summary>The component's own transform unless it is set.</summary>
    [Authored] public Transform? Observable;

    [Authored] public SceneEvent Changed = new();

    /// <summary>The value that was reported last.</summary>
    public interface ICache
    {
        void Update(Transform transform);

        bool IsObsolete(Transform transform);
    }

    protected abstract ICache Cache { get; }

    /// <summary>Switches to another transform. Its present value does not count as a change.</summary>
    public void SetObservable(Transform transform)
    {
        Observable = transform;
        Cache.Update(transform);
    }

    protected override void WhenCreated()
    {
        if (!Observable.Exists())
            SetObservable(Transform);
    }

    protected override void Frame()
    {
        if (!Observable.Exists() || !Cache.IsObsolete(Observable))
            return;
        Cache.Update(Observable);
        Changed.Invoke();
    }
}
