/*
 * Changes the player's equipment by putting, replacing or removing immutable models in the
 * storage, and raises an event once the storage holds the new state. Failed checks throw before
 * the storage is touched, so no event follows them. Init fills Configs, which Add reads for the
 * lowest rarity; the factory keeps its own reference to the configs and has to be initialised too.
 */
namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>The player's equipment. A worn item has to be taken out of its slot before it is deleted.</summary>
public sealed class EquipmentService(InventoryItemStorage<EquipmentItemModel> storage, EquipmentItemFactory factory)
{
    /// <summary>The identifier of the player's item, not that of its config.</summary>
    public event Action<string>? Added;

    /// <inheritdoc cref="Added"/>
    public event Action<string>? Deleted;

    /// <summary>The item's identifier and its new rarity.</summary>
    public event Action<string, EntityRarity>? RarityUpgraded;

    public IReadOnlyDictionary<string, EquipmentItemConfig> Configs { get; private set; } = new Dictionary<string, EquipmentItemConfig>();

    public void Init(IReadOnlyDictionary<string, EquipmentItemConfig> equipmentConfigs) => Configs = equipmentConfigs;

    public IEnumerable<EquipmentItemModel> GetAll() => storage;

    public bool Contains(string id) => storage.Contains(id);

    public EquipmentItemModel Get(string id) => storage.TryGet(id, out var item) ? item : throw new ArgumentException($"Equipment with id {id} not found");

    /// <summary>Adds it in its lowest rarity.</summary>
    public void Add(string configId) => Add(configId, Configs[configId].Rarity);

    public void Add(string configId, EntityRarity rarity)
    {
        // The item is created before the check because its config holds the limit. It is not
        // stored yet, so a throw leaves nothing behind.
        var item = factory.Create(configId, rarity);
        if (rarity > item.Config.MaxRarity)
            throw new ArgumentException($"Equipment '{configId}' cannot have rarity '{rarity}' greater than '{item.Config.MaxRarity}'");
        storage.Add(item);
        Added.Raise(item.Id);
    }

    public void Delete(string id)
    {
        // The storage silently ignores an unknown identifier, so without this check Deleted would
        // be raised for an item that never existed.
        if (!storage.Contains(id))
            throw new ArgumentException($"Equipment'{id}' not found");
        storage.Remove(id);
        Deleted.Raise(id);
    }

    public bool CanUpgradeRarity(string id) => CanUpgradeRarity(storage.TryGet(id, out var item) ? item : throw new ArgumentException($"Equipment'{id}' not found"));

    /// <summary>
    /// The comparison is strict, so the step of one in UpgradeRarity ends at MaxRarity at the
    /// latest.
    /// </summary>
    public bool CanUpgradeRarity(EquipmentItemModel model) => model.Rarity < model.Config.MaxRarity;

    public void UpgradeRarity(string id)
    {
        if (!storage.TryGet(id, out var item))
            throw new ArgumentException($"Equipment '{id}' not found");
        if (!CanUpgradeRarity(item))
            throw new InvalidOperationException($"Cannot upgrade equipment '{id}' '{item.Config.Id}' max rarity reached");
        // The new model keeps the identifier, so a slot that refers to the item stays valid.
        item = new EquipmentItemModel(id, item.Config, item.Rarity + 1);
        storage.Update(item);
        RarityUpgraded.Raise(id, item.Rarity);
    }
}
