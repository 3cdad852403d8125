/*
 * Starts energy restoring. The order matters: Load sets the config that the tracking service reads
 * in Init, and Init may change the timer before the sync starts.
 */
namespace Vortane.Meta.Features.Energy;

public sealed class EnergyInitializer(
    EnergyModel model,
    EnergyDataProvider dataProvider,
    EnergyTrackingService trackingService,
    EnergyModelSyncService syncService,
    World world,
    ILogger<EnergyInitializer> logger,
    AssetRef<EnergyConfig> energyConfig)
{
    public async Task InitializeAsync()
    {
        logger.LogInfo("Initializing Energy tracking");
        var config = await energyConfig.Load(world.Content);
        model.Load(config, await dataProvider.LoadAsync());
        trackingService.Init();
        syncService.StartSync();
    }
}
