/*
 * Loads the config and the stored timestamp, gives both to the service and only then starts
 * syncing, so that the first pass finds a filled model.
 */
namespace Vortane.Meta.Features.AdBonus;

public sealed class AdBonusInitializer(
    AdBonusService service, AdBonusDataProvider dataProvider, AdBonusDataSyncService syncService, World world, AssetRef<AdBonusConfig> adBonusConfig)
{
    public async Task InitializeAsync()
    {
        var config = await adBonusConfig.Load(world.Content);
        service.Initialize(config, await dataProvider.GetAsync());
        syncService.StartSync();
    }
}
