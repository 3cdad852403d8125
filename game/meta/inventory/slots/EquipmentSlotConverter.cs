/*
 * Translates slots between their stored and live form; the config is not stored, so the factory
 * looks it up again.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

public sealed class EquipmentSlotConverter(EquipmentSlotFactory factory)
{
    public EquipmentSlotEntity ConvertToEntity(EquipmentSlotModel model) => new(model.Type, model.Level, model.EquipmentId);

    public EquipmentSlotModel ConvertToModel(EquipmentSlotEntity entity) => factory.Create(entity.Type, entity.Level, entity.EquipmentId);
}
