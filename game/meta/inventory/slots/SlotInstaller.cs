/*
 * Binds the classes that load, change and save slots. They are single because they share state:
 * the initializer fills the same storage and factory that the service and the converter use.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

/// <param name="slotLabel">Names what each type of slot costs.</param>
public sealed class SlotInstaller(string slotLabel) : IInstaller
{
    public void Install(Container container)
    {
        // The label is passed by hand, being a plain string among constructor parameters that are
        // services.
        container.Bind<EquipmentSlotInitializer>().ToSelf().WithArgs(slotLabel).Single();
        container.Bind<EquipmentSlotRepository>().ToSelf().Single();
        container.Bind<EquipmentSlotFactory>().ToSelf().Single();
        container.Bind<EquipmentSlotStorage>().ToSelf().Single();
        container.Bind<EquipmentSlotService>().ToSelf().Single();
        container.Bind<EquipmentSlotConverter>().ToSelf().Single();
        container.Bind<EquipmentSlotStorageSyncService>().ToBoth().Single();
    }
}
