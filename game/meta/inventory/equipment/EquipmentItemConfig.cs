namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>Something that a hero wears or carries.</summary>
public class EquipmentItemConfig : InventoryItemConfig, IUpgradeableEquipment, IVariableRarityEntity
{
    [Authored] private EquipmentRarityPropertiesConfig[] _rarityProperties = [];

    [field: Authored("slot")] public EquipmentType Type { get; init; }

    /// <summary>Whether only heroes of one class can use it.</summary>
    [field: Authored] public bool IsClassItem { get; init; }

    [field: Authored] public HeroClass HeroClass { get; init; }

    [field: Authored] public EntityRarity MaxRarity { get; init; }

    /// <summary>One entry for each rarity from Common on.</summary>
    public IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties
    {
        get => _rarityProperties;
        init => _rarityProperties = [.. value];
    }

    public override EntityKind Kind => EntityKind.Equipment;

    int IUpgradeableEquipment.Level => 0;

    public override void Normalise(string address)
    {
        base.Normalise(address);
        for (var i = 0; i < _rarityProperties.Length; i++)
            _rarityProperties[i].SetRarity((EntityRarity)(i + 1));
    }
}
