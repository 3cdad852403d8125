/*
 * Builds slot models with the config of their type, so Init has to run before Create.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

public sealed class EquipmentSlotFactory
{
    private IReadOnlyDictionary<EquipmentType, EquipmentSlotConfig> _slotConfigs = new Dictionary<EquipmentType, EquipmentSlotConfig>();

    public void Init(IReadOnlyDictionary<EquipmentType, EquipmentSlotConfig> slotConfigs) => _slotConfigs = slotConfigs;

    /// <summary>
    /// Throws KeyNotFoundException for a type that has no config.
    /// </summary>
    public EquipmentSlotModel Create(EquipmentType type, int level, string equipmentId) => new(type, _slotConfigs[type], level, equipmentId);
}
