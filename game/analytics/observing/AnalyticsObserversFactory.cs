namespace Vortane.Core.Systems.Client.Analytics;

public sealed class AnalyticsObserversFactory(Container container)
{
    private readonly Container _container = container;

    /// <summary>Makes a new observer that watches the object until its caller disposes it.</summary>
    public TObserver Create<TObserver, TObservable>(TObservable observable)
        where TObserver : BaseAnalyticsObserver<TObservable>
        where TObservable : class
    {
        var observer = _container.Create<TObserver>();
        observer.SetObservable(observable);
        return observer;
    }
}
