namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>Upgrades and fills the player's slots. It neither charges nor checks whether an item fits; <see cref="InventoryFacade"/> does.</summary>
public sealed class EquipmentSlotService(EquipmentSlotStorage storage)
{
    /// <summary>The slot's type and its new level.</summary>
    public event Action<EquipmentType, int>? Upgraded;

    /// <summary>The slot's type and the identifier of the item that is in it now.</summary>
    public event Action<EquipmentType, string>? EquipmentEquipped;

    /// <summary>The slot's type and an empty text.</summary>
    public event Action<EquipmentType, string>? EquipmentUnequipped;

    public IEnumerable<EquipmentSlotModel> GetAll() => storage;

    public EquipmentSlotModel Get(EquipmentType type) => storage.Get(type);

    public bool CanBeUpgraded(EquipmentType type) => CanBeUpgraded(Get(type));

    public bool CanBeUpgraded(EquipmentSlotModel model) => model.Level < model.MaxLevel;

    public void Upgrade(EquipmentType type) => UpgradeTo(type, Get(type).Level + 1);

    public void UpgradeTo(EquipmentType type, int level) => UpgradeTo(Get(type), level);

    /// <summary>Levels may be skipped.</summary>
    public void UpgradeTo(EquipmentSlotModel model, int level)
    {
        if (level <= model.Level)
            throw new InvalidOperationException($"Cannot upgrade slot of '{model.Type}' to level '{level}', already at level '{model.Level}'");
        if (!CanBeUpgraded(model))
            throw new InvalidOperationException($"Cannot upgrade slot of '{model.Type}' max level reached");
        if (level > model.MaxLevel)
            throw new ArgumentException($"Cannot upgrade slot of '{model.Type}' to level '{level}', max level is '{model.MaxLevel}'");
        storage.Update(model with { Level = level });
        Upgraded.Raise(model.Type, level);
    }

    public void EquipEquipment(EquipmentType type, string equipmentId)
    {
        storage.Update(Get(type) with { EquipmentId = equipmentId });
        EquipmentEquipped.Raise(type, equipmentId);
    }

    public void UnequipEquipment(EquipmentType type)
    {
        storage.Update(Get(type) with { EquipmentId = "" });
        EquipmentUnequipped.Raise(type, "");
    }
}
