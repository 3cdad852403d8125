/*
 * Deletes the picked item through EquipmentService, which throws if the identifier in Equipment
 * matches none of the player's items.
 */
namespace Vortane.Meta.Features.Inventory.Equipment.Debug;

public sealed class RemoveEquipmentCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetItems))] public string Equipment = "";

    public override string Path => "Meta/Equipment/Remove";

    public override void Execute() => EquipmentService.Delete(Equipment);

    private Dictionary<string, string> GetItems() => NameAll(EquipmentService.GetAll());
}
