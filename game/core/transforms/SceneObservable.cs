namespace Vortane.Infrastructure;

/// <summary>Watches one value of a transform, frame by frame, and tells each change once.</summary>
public abstract class SceneObservable : Component
{
    /// <summary>The component's own transform unless it is set.</summary>
    [Authored] public Transform? Observable;

    [Authored] public SceneEvent Changed = new();

    /// <summary>The value that was told last.</summary>
    public interface ICache
    {
        void Update(Transform transform);

        bool IsObsolete(Transform transform);
    }

    protected abstract ICache Cache { get; }

    /// <summary>Watches another transform from how it is now; that is no change.</summary>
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
