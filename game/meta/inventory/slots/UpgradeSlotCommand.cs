/*
 * Raises the chosen slot by one level through EquipmentSlotService, so its Upgraded event is
 * raised here too.
 */
namespace Vortane.Meta.Features.Inventory.Slot.Debug;

/// <summary>Upgrades a slot without paying.</summary>
public sealed class UpgradeSlotCommand : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetSlotTypes))] public string SlotType = "";

    private EquipmentSlotService _slotService = null!;

    public override string Path => "Meta/Slot/Upgrade";

    [Inject]
    public void Constructor(EquipmentSlotService slotService) => _slotService = slotService;

    public override void Execute()
    {
        // Text that does not parse is ignored, but a slot at its highest level makes Upgrade
        // throw.
        if (Enum.TryParse<EquipmentType>(SlotType, out var type))
            _slotService.Upgrade(type);
    }

    /// <summary>
    /// Offers only slots that Upgrade would accept.
    /// </summary>
    private IEnumerable<string> GetSlotTypes() => _slotService.GetAll().Where(_slotService.CanBeUpgraded).Select(slot => $"{slot.Type}");
}
