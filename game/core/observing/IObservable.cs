namespace Vortane.Infrastructure.Observing;

/// <summary>The base of all observables, whatever their events.</summary>
public interface IObservable;

/// <summary>Reports one kind of event to its observers.</summary>
public interface IObservable<out TEvent> : IObservable
{
    void AddObserver<T>(T observer) where T : IObserver<TEvent>;

    void RemoveObserver<T>(T observer) where T : IObserver<TEvent>;
}
