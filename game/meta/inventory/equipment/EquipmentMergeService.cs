namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>
/// Makes one item of the next rarity out of three equal ones. The first of them is kept and upgraded, so it stays in
/// its slot if it is worn.
/// </summary>
public sealed class EquipmentMergeService(EquipmentService equipmentService, EquipmentSlotService equipmentSlotService, EquipmentItemFactory factory)
{
    public const int RequiredMergeItems = 3;

    private readonly ILogger _logger = LoggerFactory.CreateLogger<EquipmentMergeService>();

    /// <summary>Raised with the items that the merge has produced.</summary>
    public event Action<IReadOnlyList<EquipmentItemModel>>? MergeCompleted;

    public bool CanMerge(EquipmentItemModel item1, EquipmentItemModel item2) =>
        equipmentService.CanUpgradeRarity(item1) && equipmentService.CanUpgradeRarity(item2) && item1.Config == item2.Config && item1.Rarity == item2.Rarity;

    public bool HasPotentialMerge() => FindFirstItemsToMerge() is not null;

    /// <summary>A preview of the upgraded item, which the player does not own. None when it has the highest rarity.</summary>
    public EquipmentItemModel? GetPotentialMergeResult(EquipmentItemModel item) =>
        equipmentService.CanUpgradeRarity(item) ? factory.Create("", item.Config.Id, item.Rarity + 1) : null;

    /// <summary>The first item is kept and upgraded.</summary>
    public void Merge(IReadOnlyList<EquipmentItemModel> items)
    {
        if (items.Count != RequiredMergeItems || items.DistinctBy(item => item.Id).Count() != RequiredMergeItems)
        {
            _logger.LogError($"Required {RequiredMergeItems} items to merge");
            return;
        }

        var mainItem = items[0];
        if (!equipmentService.CanUpgradeRarity(mainItem))
        {
            _logger.LogError($"Main item has max rarity ({mainItem.Rarity})");
            return;
        }

        if (!items.All(item => CanMerge(mainItem, item)))
        {
            _logger.LogError("Items are different");
            return;
        }

        MergeCompleted.Raise([Merge(mainItem, items.Skip(1))]);
    }

    /// <summary>Merges until no three equal items are left; the result of a merge may be used in the next one.</summary>
    public void MergeAll()
    {
        var results = new Dictionary<string, EquipmentItemModel>();
        while (FindFirstItemsToMerge() is { } items)
        {
            var result = Merge(items[0], items.Skip(1));
            results[result.Id] = result;
        }

        MergeCompleted.Raise([.. results.Values.Where(item => equipmentService.Contains(item.Id))]);
    }

    private EquipmentItemModel Merge(EquipmentItemModel mainItem, IEnumerable<EquipmentItemModel> items)
    {
        equipmentService.UpgradeRarity(mainItem.Id);
        foreach (var item in items)
        {
            if (IsWorn(item))
                equipmentSlotService.UnequipEquipment(item.Config.Type);
            equipmentService.Delete(item.Id);
        }

        return equipmentService.Get(mainItem.Id);
    }

    private bool IsWorn(EquipmentItemModel item) => equipmentSlotService.Get(item.Config.Type).EquipmentId == item.Id;

    private List<EquipmentItemModel>? FindFirstItemsToMerge()
    {
        var equal = new List<EquipmentItemModel>(RequiredMergeItems);
        // Of equal items a worn one comes first, or merging all would take it from the hero.
        var candidates = equipmentService.GetAll()
            .Where(equipmentService.CanUpgradeRarity)
            .OrderBy(item => item.Rarity)
            .ThenBy(item => item.Config.Id, StringComparer.Ordinal)
            .ThenByDescending(IsWorn);
        foreach (var item in candidates)
        {
            if (equal.Count > 0 && !CanMerge(equal[0], item))
                equal.Clear();
            equal.Add(item);
            if (equal.Count == RequiredMergeItems)
                return equal;
        }

        return null;
    }
}
