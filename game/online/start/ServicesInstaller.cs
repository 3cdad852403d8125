/*
 * Registers the online services in the container, so that the code using an interface needn't know
 * which class stands behind it. Install does the binding and leaves the analytics group to
 * InstallAnalytics. The server interfaces get command line and fake classes: a server takes its
 * match and ports from its arguments, while backfilling and data queries do nothing.
 */
namespace Vortane.Infrastructure.Services;

/// <summary>Binds everything that talks to a service outside, for players and dedicated servers alike.</summary>
public sealed class ServicesInstaller : IInstaller
{
    public void Install(Container container)
    {
        // PreferencesLocalDataProvider is created here but not bound, so whoever asks for
        // ILocalDataProvider gets the cache around it.
        container.Bind<ILocalDataProvider>().ToMethod(_ => new LocalDataProviderCache(container.Create<PreferencesLocalDataProvider>())).Single();
        container.Bind<GameServicesCore>().ToBoth().Single();
        container.Bind<AuthServiceFactory>().ToInterfaces().Single();
        container.Bind<AuthServiceProvider>().ToInterfaces().Single();
        container.Bind<AuthServiceFacade>().ToInterfaces().Single();
        container.Bind<CloudMatchmakingService>().ToBoth().Single();
        InstallAnalytics(container);
        container.Bind<AdsConsentService>().ToInterfaces().Single();
        container.Bind<MediationAdsService>().ToInterfaces().Single();
        // This binding and the next three name both interface and class, so another implementation
        // can be chosen here without touching the code that uses the interface.
        container.Bind<IServerDataQueryService>().To<FakeServerDataQueryService>().Single();
        container.Bind<IServerAllocationService>().To<CmdLineServerAllocationService>().Single();
        container.Bind<IServerBackfillService>().To<FakeServerBackfillService>().Single();
        container.Bind<IServerConfigurationProvider>().To<CmdLineServerConfigurationProvider>().Single();
        container.Bind<RemoteTimeService>().ToInterfaces().Single();
        container.Bind<RemoteGeoService>().ToBoth().Single();
    }

    /// <summary>The mediator reports to the services in this order.</summary>
    private static void InstallAnalytics(Container container)
    {
        container.Bind<UsageAnalytics>().ToInterfaces().Single();
        container.Bind<TrackerAnalytics>().ToInterfaces().Single();
        container.Bind<AttributionAnalytics>().ToInterfaces().Single();
        container.Bind<TelemetryAnalyticsWrapper>().ToInterfaces().Single();
        container.Bind<AnalyticsMediator>().ToInterfaces().Single();
        container.Bind<AnalyticsObserversFactory>().ToSelf().Single();
        container.Bind<AnalyticsInitializer>().ToSelf().Single();
    }
}
