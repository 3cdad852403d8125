namespace Engine;

/// <summary>
/// All that one listener is subscribed to, so that one call ends it. A listener that lives as long as the event itself,
/// such as a screen with the buttons on it, needs none: both go together.
/// </summary>
public sealed class Subscriptions : IDisposable
{
    private readonly List<IDisposable> _all = [];

    public void Add<TListener>(Listeners<TListener> @event, TListener listener) where TListener : Delegate
    {
        @event.Add(listener);
        _all.Add(new SceneSubscription<TListener>(@event, listener));
    }

    /// <summary>For an event of C#: <c>Add(OnDied, on => unit.Died += on, off => unit.Died -= off)</c>.</summary>
    public void Add<TListener>(TListener listener, Action<TListener> attach, Action<TListener> detach) where TListener : Delegate
    {
        attach(listener);
        _all.Add(new CodeSubscription<TListener>(listener, detach));
    }

    /// <summary>For an object that has subscribed by itself and unsubscribes when it is disposed.</summary>
    public void Add(IDisposable subscription) => _all.Add(subscription);

    /// <summary>Detaches all. New ones may be added afterwards.</summary>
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
