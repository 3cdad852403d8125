namespace Vortane.Meta.Features.Inventory.Equipment.Debug;

/// <summary>A developer's way to change the player's equipment without paying.</summary>
public abstract class EquipmentCommand : ConsoleCommand
{
    protected EquipmentService EquipmentService { get; private set; } = null!;

    [Inject]
    public void Constructor(EquipmentService equipmentService) => EquipmentService = equipmentService;

    /// <summary>Equal items are told apart by a number.</summary>
    protected static Dictionary<string, string> NameAll(IEnumerable<EquipmentItemModel> items) => items
        .GroupBy(item => $"{item.Config.Id} {item.Rarity}")
        .SelectMany(group => group.Select((item, i) => (item.Id, Name: i == 0 ? group.Key : $"{group.Key} ({i + 1})")))
        .ToDictionary(entry => entry.Name, entry => entry.Id);
}
