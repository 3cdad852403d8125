/*
 * Passes both calls on to the observable and keeps no record, so unlinking needs the same pair.
 */
namespace Vortane.Infrastructure.Observing;

public static class Linker<TEvent>
{
    public static void Link(IObservable<TEvent> observable, IObserver<TEvent> observer) => observable.AddObserver(observer);

    public static void Unlink(IObservable<TEvent> observable, IObserver<TEvent> observer) => observable.RemoveObserver(observer);
}
