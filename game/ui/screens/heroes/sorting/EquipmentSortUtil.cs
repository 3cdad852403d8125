/*
 * Orders equipment by quality, type or level. The last two wrap each item in a record with its
 * sort keys, sort by those and unwrap it again. The results are lazy queries: the sorting runs
 * when they are enumerated, and again at each further enumeration.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Utils;

/// <summary>The orders in which equipment is listed. Equal items stay as they came.</summary>
public static class EquipmentSortUtil
{
    /// <summary>
    /// The place in this list is the rank, from 0 for RangeWeapon to 5 for Feet. It must stay above
    /// TypeOrder, because static initializers run from top to bottom. Sorting by type or level
    /// throws for an item whose type is not listed.
    /// </summary>
    private static readonly EquipmentType[] Types =
        [EquipmentType.RangeWeapon, EquipmentType.Head, EquipmentType.Body, EquipmentType.Arms, EquipmentType.Legs, EquipmentType.Feet];

    /// <summary>The position of each type; the keys are in the same order.</summary>
    public static IReadOnlyDictionary<EquipmentType, int> TypeOrder { get; } = new OrderedDictionary<EquipmentType, int>(Types.Select((type, place) => KeyValuePair.Create(type, place)));

    /// <param name="slots">The level of an item is that of the slot it belongs in.</param>
    public static IEnumerable<EquipmentItemModel> Sort(IEnumerable<EquipmentItemModel> equipments, IEnumerable<EquipmentSlotModel> slots, EquipmentSortType type) => type switch
    {
        EquipmentSortType.Quality => equipments.OrderByDescending(item => item.Rarity).ThenBy(item => item.Config.Type),
        EquipmentSortType.Type => SortByType(equipments),
        EquipmentSortType.Level => SortByLevel(equipments, slots.ToDictionary(slot => slot.Type, slot => slot.Level)),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    private static IEnumerable<EquipmentItemModel> SortByType(IEnumerable<EquipmentItemModel> equipments) => equipments
        .Select(item => new EquipmentTypeOrder(TypeOrder[item.Config.Type], item))
        .OrderBy(order => order.TypeOrder)
        .ThenByDescending(order => order.Model.Rarity)
        .Select(order => order.Model);

    /// <summary>
    /// Items of one type share their slot's level, so among them rarity decides. With Head and Body
    /// both at level 5, a rarer Body item comes before a Head item; at equal rarity Head is first,
    /// by rank 1 against 2. An item whose type has no entry in the levels throws.
    /// </summary>
    private static IEnumerable<EquipmentItemModel> SortByLevel(IEnumerable<EquipmentItemModel> equipments, Dictionary<EquipmentType, int> levels) => equipments
        .Select(item => new EquipmentLevelOrder(levels[item.Config.Type], TypeOrder[item.Config.Type], item))
        .OrderByDescending(order => order.Level)
        .ThenByDescending(order => order.Model.Rarity)
        .ThenBy(order => order.TypeOrder)
        .Select(order => order.Model);

    private readonly record struct EquipmentTypeOrder(int TypeOrder, EquipmentItemModel Model);

    private readonly record struct EquipmentLevelOrder(int Level, int TypeOrder, EquipmentItemModel Model);
}
