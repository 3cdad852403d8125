/*
 * Loads the gacha roster and the stored progress, and builds the models from both before the sync
 * starts.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed class GachaInitializer(
    GachaService service, GachaRepository repository, GachaStorageSyncService syncService, World world, AssetRef<GachaRosterConfig> gachaRosterConfig)
{
    public async Task InitializeAsync()
    {
        var config = await gachaRosterConfig.Load(world.Content);
        service.Init(config.Gachas, await repository.GetAllAsync());
        syncService.StartSync();
    }
}
