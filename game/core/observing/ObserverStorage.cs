namespace Vortane.Infrastructure.Observing;

/// <summary>
/// The observers of an object with several kinds of events. They are called in the order in which they were added; one
/// that was added twice is called twice. While an event is raised, observers of its kind can't be added or removed.
/// </summary>
public sealed class ObserverStorage
{
    private readonly Dictionary<Type, List<ObserverWrapper>> _observersStorage = [];

    public void AddObserver<TEvent>(IObserver observer)
    {
        if (!_observersStorage.TryGetValue(typeof(TEvent), out var observers))
            _observersStorage[typeof(TEvent)] = observers = [];
        observers.Add(new ObserverWrapper(observer));
    }

    public void RemoveObserver<TEvent>(IObserver observer)
    {
        if (!_observersStorage.TryGetValue(typeof(TEvent), out var observers))
            return;
        var index = observers.FindIndex(wrapper => wrapper.Observer == observer);
        if (index >= 0)
            observers.RemoveAt(index);
    }

    /// <summary>
    /// Calls the observers that were added for exactly this type of event, not for a type that it derives from.
    /// </summary>
    public void NotifyObservers<TEvent>(TEvent @event)
    {
        if (!_observersStorage.TryGetValue(typeof(TEvent), out var observers))
            return;
        foreach (var observer in observers)
            observer.TryHandleEvent(@event);
    }
}
