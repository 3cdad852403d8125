namespace Vortane.Infrastructure.Observing;

/// <summary>
/// The observers of something that tells of several kinds of events. They are told in the order in which they came;
/// one that was added twice is told twice. While an event is being told, nobody may come or go for its kind.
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

    /// <summary>Tells those that were added for exactly this type of event, not for a type it derives from.</summary>
    public void NotifyObservers<TEvent>(TEvent @event)
    {
        if (!_observersStorage.TryGetValue(typeof(TEvent), out var observers))
            return;
        foreach (var observer in observers)
            observer.TryHandleEvent(@event);
    }
}
