/*
 * Console commands that add, remove and upgrade equipment through the injected service. The base
 * class receives the service and builds the options for commands that act on an owned item. It
 * maps a readable name to the item's identifier, numbering repeats from 2: three equal items
 * become "sword Rare", "sword Rare (2)" and "sword Rare (3)".
 */
namespace Vortane.Meta.Features.Inventory.Equipment.Debug;

/// <summary>A developer's way to change the player's equipment without paying.</summary>
public abstract class EquipmentCommand : ConsoleCommand
{
    protected EquipmentService EquipmentService { get; private set; } = null!;

    /// <summary>
    /// Must run before a command executes or lists its options, as both use the service.
    /// </summary>
    [Inject]
    public void Constructor(EquipmentService equipmentService) => EquipmentService = equipmentService;

    /// <summary>Equal items are told apart by a number.</summary>
    protected static Dictionary<string, string> NameAll(IEnumerable<EquipmentItemModel> items) => items
        .GroupBy(item => $"{item.Config.Id} {item.Rarity}")
        .SelectMany(group => group.Select((item, i) => (item.Id, Name: i == 0 ? group.Key : $"{group.Key} ({i + 1})")))
        .ToDictionary(entry => entry.Name, entry => entry.Id);
}

public sealed class AddEquipmentCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetEquipmentIds))] public string EquipmentId = "";
    [ConsoleField(Options = nameof(GetRarities))] public string Rarity = "";

    public override string Path => "Meta/Equipment/Add";

    public override void Execute()
    {
        // The rarity is chosen as text, and text that does not parse adds nothing.
        if (Enum.TryParse<EntityRarity>(Rarity, out var rarity))
            EquipmentService.Add(EquipmentId, rarity);
    }

    private IEnumerable<string> GetEquipmentIds() => EquipmentService.Configs.Keys;

    private static string[] GetRarities() => Enum.GetNames<EntityRarity>();
}

public sealed class RemoveEquipmentCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetItems))] public string Equipment = "";

    public override string Path => "Meta/Equipment/Remove";

    public override void Execute() => EquipmentService.Delete(Equipment);

    /// <summary>
    /// Built from the items owned at the time of the call, so the numbers in the names can shift
    /// after a removal.
    /// </summary>
    private Dictionary<string, string> GetItems() => NameAll(EquipmentService.GetAll());
}

public sealed class UpgradeEquipmentRarityCommand : EquipmentCommand
{
    [ConsoleField(Options = nameof(GetItems))] public string Equipment = "";

    public override string Path => "Meta/Equipment/Upgrade Rarity";

    public override void Execute() => EquipmentService.UpgradeRarity(Equipment);

    /// <summary>
    /// Offers only items that the service can upgrade at that moment; Execute itself does not
    /// repeat the check.
    /// </summary>
    private Dictionary<string, string> GetItems() => NameAll(EquipmentService.GetAll().Where(EquipmentService.CanUpgradeRarity));
}
