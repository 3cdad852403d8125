namespace Vortane.Infrastructure.Observing;

/// <summary>What observers can be linked to, whatever it tells them.</summary>
public interface IObservable;

/// <summary>Tells its observers of one kind of event.</summary>
public interface IObservable<out TEvent> : IObservable
{
    void AddObserver<T>(T observer) where T : IObserver<TEvent>;

    void RemoveObserver<T>(T observer) where T : IObserver<TEvent>;
}
