/*
 * Restores the remembered loot, or an empty list if none was stored, and only then starts syncing
 * it.
 */
namespace Vortane.Meta.Features.Rewarding;

public sealed class ReceivedLootInitializer(ReceivedLoot loot, IOnlineData data, ReceivedLootSyncService syncService)
{
    public async Task InitializeAsync()
    {
        loot.Init(await data.LoadOrSetAsideAsync<List<ReceivedLoot.HeroLoot>>(ReceivedLootSyncService.DataKey) ?? []);
        syncService.StartSync();
    }
}
