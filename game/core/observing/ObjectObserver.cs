namespace Vortane.Infrastructure;

/// <summary>
/// Watches one object at a time, such as a unit for the HUD. It releases the old object before it takes the next, and
/// the last one when it is disposed.
/// </summary>
public abstract class ObjectObserver<TObservable> : IDisposable where TObservable : class
{
    private bool _isDisposed;

    /// <summary>Subscriptions that are added here in <see cref="Subscribe"/> end when the observer releases the object.</summary>
    protected Subscriptions Subscriptions { get; } = new();

    public TObservable? Observable { get; private set; }

    public void SetObservable(TObservable observable)
    {
        RemoveObservable();
        Observable = observable;
        OnSet(observable);
        Subscribe(observable);
    }

    public void RemoveObservable()
    {
        if (Observable is null)
            return;
        Unsubscribe(Observable);
        Subscriptions.Dispose();
        OnRemove(Observable);
        Observable = null;
    }

    public virtual void Dispose()
    {
        if (_isDisposed)
            return;
        RemoveObservable();
        OnDisposed();
        _isDisposed = true;
    }

    protected virtual void OnDisposed()
    {
    }

    protected virtual void OnSet(TObservable observable)
    {
    }

    protected virtual void OnRemove(TObservable observable)
    {
    }

    protected abstract void Subscribe(TObservable observable);

    protected virtual void Unsubscribe(TObservable observable)
    {
    }
}
