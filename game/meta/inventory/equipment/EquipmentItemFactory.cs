namespace Vortane.Meta.Features.Inventory.Equipment;

public sealed class EquipmentItemFactory
{
    private IReadOnlyDictionary<string, EquipmentItemConfig> _equipmentConfigs = new Dictionary<string, EquipmentItemConfig>();

    public void Init(IReadOnlyDictionary<string, EquipmentItemConfig> equipmentConfigs) => _equipmentConfigs = equipmentConfigs;

    public EquipmentItemModel Create(string id, string configId, EntityRarity rarity) => new(id, _equipmentConfigs[configId], rarity);

    /// <summary>Creates an item with a new identifier, also to show one that the player doesn't own.</summary>
    public EquipmentItemModel Create(string configId, EntityRarity rarity) => Create(Guid.NewGuid().ToString(), configId, rarity);
}
