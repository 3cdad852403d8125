/*
 * Raises the picked item by one rarity; the options leave out items at their highest rarity, for
 * which UpgradeRarity would throw.
 */
namespace Vortane.Meta.Features.Inventory.Equipment.Debug;

public sealed class UpgradeEquipmentRarityCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetItems))] public string Equipment = "";

    public override string Path => "Meta/Equipment/Upgrade Rarity";

    public override void Execute() => EquipmentService.UpgradeRarity(Equipment);

    private Dictionary<string, string> GetItems() => NameAll(EquipmentService.GetAll().Where(EquipmentService.CanUpgradeRarity));
}
