namespace Vortane.Infrastructure.Observing;

public sealed class ObserverWrapper(IObserver observer)
{
    public readonly IObserver Observer = observer;

    /// <summary>False when the observer does not listen to this type of event.</summary>
    public bool TryHandleEvent<TEvent>(TEvent @event)
    {
        if (Observer is not IObserver<TEvent> observer)
            return false;
        observer.HandleEvent(@event);
        return true;
    }
}
