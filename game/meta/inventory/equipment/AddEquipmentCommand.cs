/*
 * Adds one item from the chosen config and rarity. The rarity is held as text, offered from the
 * names of the enum, and parsed on execution; text that does not parse adds nothing.
 */
namespace Vortane.Meta.Features.Inventory.Equipment.Debug;

public sealed class AddEquipmentCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetEquipmentIds))] public string EquipmentId = "";
    [ConsoleField(Options = nameof(GetRarities))] public string Rarity = "";

    public override string Path => "Meta/Equipment/Add";

    public override void Execute()
    {
        if (Enum.TryParse<EntityRarity>(Rarity, out var rarity))
            EquipmentService.Add(EquipmentId, rarity);
    }

    private IEnumerable<string> GetEquipmentIds() => EquipmentService.Configs.Keys;

    private static string[] GetRarities() => Enum.GetNames<EntityRarity>();
}
