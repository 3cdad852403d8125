/*
 * Reads the stored items once and hands the same array to the equipment and hero initializers,
 * then prepares the slots. The seed comes last: an installed one is only topped up with what is
 * missing, otherwise it is applied in full. Each step is awaited, so an exception stops those
 * after it.
 */
namespace Vortane.Meta.Features.Inventory;

/// <summary>Loads everything that the player owns, and gives a new player the first items.</summary>
public sealed class InventoryInitializer(
    InventoryItemRepository repository,
    EquipmentInitializer equipmentInitializer,
    HeroInitializer heroInitializer,
    EquipmentSlotInitializer equipmentSlotInitializer,
    InventorySeedService seedService,
    World world,
    AssetRef<InventorySeedConfig> seedConfig)
{
    public async Task InitializeAsync()
    {
        var items = await repository.GetAllAsync().ToArrayAsync();
        await equipmentInitializer.InitializeAsync(items);
        await heroInitializer.InitializeAsync(items);
        await equipmentSlotInitializer.InitializeAsync();
        var seed = await seedConfig.Load(world.Content);
        if (await seedService.IsSeedInstalledAsync())
            seedService.AddMissing(seed);
        else
            await seedService.SeedAsync(seed);
    }
}
