/*
 * Remembers one observable and its observer, so that CompositeObservingLinker can handle pairs
 * with different event types through one interface.
 */
namespace Vortane.Infrastructure.Observing;

public sealed class ObservingLinker<TEvent>(IObservable<TEvent> observable, IObserver<TEvent> observer) : IObservingLinker
{
    private readonly IObservable<TEvent> _observable = observable;
    private readonly IObserver<TEvent> _observer = observer;

    public void Link() => Linker<TEvent>.Link(_observable, _observer);

    public void Unlink() => Linker<TEvent>.Unlink(_observable, _observer);
}
