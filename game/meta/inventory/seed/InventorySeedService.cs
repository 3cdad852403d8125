namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>Gives a new player the first items, and stores that this is done only when all of them are saved.</summary>
public sealed class InventorySeedService(
    InventorySeedDataSource dataSource,
    EquipmentItemFactory equipmentFactory,
    InventoryItemStorage<EquipmentItemModel> equipmentStorage,
    InventoryItemStorageSyncService<EquipmentItemModel> equipmentSyncService,
    HeroItemFactory heroFactory,
    InventoryItemStorage<HeroItemModel> heroStorage,
    InventoryItemStorageSyncService<HeroItemModel> heroSyncService,
    EquipmentSlotFactory slotFactory,
    EquipmentSlotStorage slotStorage,
    EquipmentSlotStorageSyncService slotSyncService,
    HeroSelectionModel heroSelectionModel,
    HeroSelectionModelSyncService heroSelectionSyncService)
{
    public Task<bool> IsSeedInstalledAsync() => dataSource.IsSeedInstalledAsync();

    public async Task SeedAsync(InventorySeedConfig seed)
    {
        IDataSyncService[] syncServices = [equipmentSyncService, heroSyncService, heroSelectionSyncService, slotSyncService];
        // None of these services may write while only half of the items exist.
        foreach (var service in syncServices)
            service.StopSync();
        foreach (var item in seed.EquipmentSeeds.Where(item => !equipmentStorage.Contains(item.Id)))
            equipmentStorage.Add(equipmentFactory.Create(item.Id, item.Equipment.Id, item.Rarity));
        foreach (var hero in seed.HeroSeeds.Where(hero => !heroStorage.Contains(hero.Id)))
            heroStorage.Add(heroFactory.Create(hero.Id, hero.Hero.Id, hero.Level));
        foreach (var slot in seed.EquipmentSlotSeeds)
            Put(slotFactory.Create(slot.Type, slot.Level, slot.EquipmentId));
        heroSelectionModel.HeroId = seed.SelectedHeroId;
        await Task.WhenAll(syncServices.Select(service => service.ForceSyncAsync()));
        foreach (var service in syncServices)
            service.StartSync();
        await dataSource.InstallSeedAsync();
    }

    /// <summary>
    /// Every type of equipment needs a slot, and no battle can start without a selected hero. They are missing if their
    /// records were damaged, or if the record of the slots is older than the type. Missing slots begin again, empty.
    /// </summary>
    public void AddMissing(InventorySeedConfig seed)
    {
        foreach (var slot in seed.EquipmentSlotSeeds.Where(slot => !slotStorage.Contains(slot.Type)))
            slotStorage.Add(slotFactory.Create(slot.Type, slot.Level, ""));
        if (heroSelectionModel.HeroId == "")
            heroSelectionModel.HeroId = seed.SelectedHeroId;
    }

    private void Put(EquipmentSlotModel slot)
    {
        if (slotStorage.Contains(slot.Type))
            slotStorage.Update(slot);
        else
            slotStorage.Add(slot);
    }
}
