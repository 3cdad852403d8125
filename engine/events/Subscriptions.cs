namespace Engine;

/// <summary>
/// The subscriptions of a listener, which can all be ended with one call. A listener that exists as long as the event,
/// such as a screen with its own buttons, doesn't need this.
/// </summary>
public sealed class Subscriptions : IDisposable
{
    private readonly List<IDisposable> _all = [];

    public void Add<TListener>(Listeners<TListener> @event, TListener listener) where TListener : Delegate
    {
        @event.Add(listener);
        _all.Add(new SceneSubscription<TListener>(@event, listener));
    }

    /// <summary>Subscribes to a C# event: <c>Add(OnDied, on => unit.Died += on, off => unit.Died -= off)</c>.</summary>
    public void Add<TListener>(TListener listener, Action<TListener> attach, Action<TListener> detach) where TListener : Delegate
    {
        attach(listener);
        _all.Add(new CodeSubscription<TListener>(listener, detach));
    }

    /// <summary>Adds an object that has subscribed by itself and unsubscribes when it is disposed.</summary>
    public void Add(IDisposable subscription) => _all.Add(subscription);

    /// <summary>Ends all subscriptions. New ones can be added afterwards.</summary>
    public void Dispose()
    {
        foreach (var subscription in _all)
            subscription.Dispose();
        _all.Clear();
    }

    private sealed class SceneSubscription<TListener>(Listeners<TListener> @event, TListener listener) : IDisposable where TListener : Delegate
    {
        public void Dispose() => @event.Remove(listener);
    }

    private sealed class CodeSubscription<TListener>(TListener listener, Action<TListener> detach) : IDisposable
    {
        public void Dispose() => detach(listener);
    }
}
