/*
 * Registers the energy classes with the scene's container and passes the authored config reference
 * to the initializer, whose InitializeAsync loads it later.
 */
namespace Vortane.Meta.Features.Energy;

public sealed class EnergyInstaller : SceneInstaller
{
    [Authored] private AssetRef<EnergyConfig> _energyConfig = new();

    public override void Install(Container container)
    {
        container.Bind<EnergyInitializer>().ToSelf().WithArgs(_energyConfig).Single();
        container.Bind<EnergyModel>().ToSelf().Single();
        container.Bind<EnergyDataProvider>().ToSelf().Single();
        container.Bind<EnergyTrackingService>().ToBoth().Single();
        container.Bind<EnergyModelSyncService>().ToBoth().Single();
    }
}
