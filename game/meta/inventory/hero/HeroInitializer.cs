/*
 * Fills the factory and the service with configs, then loads the owned heroes and the selection,
 * and starts syncing last, when both hold their loaded state. The factory comes before the heroes
 * because their converter creates models through it.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>Loads the heroes there are and those that the player owns.</summary>
public sealed class HeroInitializer(
    HeroItemFactory factory,
    HeroService service,
    InventoryItemStorageSyncService<HeroItemModel> storageSyncService,
    HeroSelectionDataProvider selectionDataProvider,
    HeroSelectionModel selectionModel,
    HeroSelectionModelSyncService selectionSyncService,
    World world,
    string heroLabel)
{
    public async Task InitializeAsync(IReadOnlyList<InventoryItemEntity> inventoryItems)
    {
        var configs = (await world.Content.LoadLabel<HeroItemConfig>(heroLabel)).ToDictionary(config => config.Id);
        factory.Init(configs);
        service.Init(configs);
        // Items without a hero config, such as equipment, are skipped; the factory's lookup would
        // throw for them.
        await storageSyncService.LoadAsync(inventoryItems.Where(item => configs.ContainsKey(item.ConfigId)));
        selectionModel.Init(await selectionDataProvider.GetSelectedHeroAsync());
        storageSyncService.StartSync();
        selectionSyncService.StartSync();
    }
}
