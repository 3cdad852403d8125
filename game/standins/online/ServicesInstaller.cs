/*
 * Chooses the offline versions of the online services, each as a single instance. Callers mostly
 * ask for interfaces, so a real service can be put in here without touching them.
 */
using Vortane.Infrastructure.Services.DateTime;
using Vortane.Core;

namespace Vortane.Infrastructure;

/// <summary>Binds what stands in for the online services.</summary>
public sealed class ServicesInstaller : IInstaller
{
    public void Install(Container container)
    {
        // Wraps the preferences in a cache; being single, it is shared by all who read or write
        // local data.
        container.Bind<ILocalDataProvider>().ToMethod(_ => new LocalDataProviderCache(container.Create<PreferencesLocalDataProvider>())).Single();
        container.Bind<OfflineServices>().ToInterfaces().Single();
        container.Bind<AuthServiceFacade>().ToInterfaces().Single();
        container.Bind<IMatchmakingService>().To<OfflineMatchmakingService>().Single();
        container.Bind<IVoiceService>().To<StubVoiceService>().Single();
        // One object stands behind its three hosting interfaces.
        container.Bind<CommandLineHosting>().ToInterfaces().Single();
        container.Bind<IRemoteTimeService>().To<OfflineRemoteTimeService>().Single();
        container.Bind<AdsInitializer>().ToSelf().Single();
        container.Bind<AnalyticsInitializer>().ToSelf().Single();
    }
}
