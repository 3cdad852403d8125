/*
 * Checks two ways of observing: an observer that holds one observable at a time, and links that
 * register observers for a type of event. The nested classes write each call to the shared _calls
 * list, so the order of calls is what gets compared. Source keeps its observers in an
 * ObserverStorage, which the links fill and empty through AddObserver and RemoveObserver.
 */
namespace Vortane.Infrastructure.Tests;

public class ObservingTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public void ObserverLetsGoBeforeItTakesTheNext()
    {
        var observer = new Recorder(_calls);
        // Nothing is set yet. The calls are cleared below, so this only shows that it doesn't
        // throw.
        observer.RemoveObservable();
        observer.SetObservable("A");
        _calls.Clear();
        observer.SetObservable("B");
        Assert.Equal(["unsubscribe A", "remove A", "set B", "subscribe B"], _calls);
        _calls.Clear();
        observer.Dispose();
        observer.Dispose();
        // "disposed" stands there once although Dispose was called twice.
        Assert.Equal(["unsubscribe B", "remove B", "disposed"], _calls);
    }

    [Fact]
    public void EventsReachWhoIsLinkedForExactlyTheirType()
    {
        var source = new Source();
        var first = new Listener<object>(_calls, "first");
        var second = new Listener<object>(_calls, "second");
        // The first listener is linked twice on purpose, and hears each event twice.
        var links = new CompositeObservingLinker(
            new ObservingLinker<object>(source, first), new ObservingLinker<object>(source, second), new ObservingLinker<object>(source, first));
        links.Link();
        source.Observers.NotifyObservers<object>("1");
        // The type argument is inferred as string here, and the observers are registered for
        // object. The match is exact, so nobody hears it.
        source.Observers.NotifyObservers("a text is told to nobody");
        // Takes away only the earliest of the two registrations, which is why "second 2" now comes
        // before "first 2".
        source.Observers.RemoveObserver<object>(first);
        source.Observers.NotifyObservers<object>("2");
        // One of the links has lost its registration already, and unlinking still has to leave
        // nobody behind.
        links.Unlink();
        source.Observers.NotifyObservers<object>("3");
        Assert.Equal(["first 1", "second 1", "first 1", "second 2", "first 2"], _calls);
    }

    private sealed class Recorder(List<string> calls) : ObjectObserver<string>
    {
        protected override void OnDisposed() => calls.Add("disposed");

        protected override void OnSet(string observable) => calls.Add($"set {observable}");

        protected override void OnRemove(string observable) => calls.Add($"remove {observable}");

        protected override void Subscribe(string observable) => calls.Add($"subscribe {observable}");

        protected override void Unsubscribe(string observable) => calls.Add($"unsubscribe {observable}");
    }

    private sealed class Source : Observing.IObservable<object>
    {
        public ObserverStorage Observers { get; } = new();

        /// <summary>
        /// T is the observer's type, not the event's. The storage is therefore told object
        /// explicitly, the type under which NotifyObservers looks.
        /// </summary>
        public void AddObserver<T>(T observer) where T : Observing.IObserver<object> => Observers.AddObserver<object>(observer);

        public void RemoveObserver<T>(T observer) where T : Observing.IObserver<object> => Observers.RemoveObserver<object>(observer);
    }

    private sealed class Listener<TEvent>(List<string> calls, string name) : Observing.IObserver<TEvent>
    {
        public void HandleEvent(TEvent @event) => calls.Add($"{name} {@event}");
    }
}
