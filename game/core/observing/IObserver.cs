namespace Vortane.Infrastructure.Observing;

/// <summary>The base of all observers, whatever their events.</summary>
public interface IObserver;

public interface IObserver<in TEvent> : IObserver
{
    void HandleEvent(TEvent @event);
}
