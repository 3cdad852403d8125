namespace Vortane.Infrastructure.Observing;

/// <summary>What can be told of events, whichever.</summary>
public interface IObserver;

public interface IObserver<in TEvent> : IObserver
{
    void HandleEvent(TEvent @event);
}
