/*
 * Sorts one small set of items by each of the three sort types and compares the ids in the
 * resulting order. The items and slots are plain models made by two helpers, so no game has to
 * run. Digits in the ids hint at the rarity, 1 for common and 4 for epic.
 */
namespace Vortane.Tests;

public sealed class SortingTests
{
    [Theory]
    [InlineData(EquipmentSortType.Quality, "hat4 gun4 boots1 gun1 gun1b", "the best first, then as the kinds are numbered")]
    [InlineData(EquipmentSortType.Type, "gun4 gun1 gun1b hat4 boots1", "from the weapon down to the boots")]
    [InlineData(EquipmentSortType.Level, "boots1 gun4 hat4 gun1 gun1b", "whose slot is highest comes first, however poor it is")]
    public void EquipmentStandsInOrder(EquipmentSortType type, string expected, string why)
    {
        // The order is mixed on purpose. Only gun1 and gun1b are equal in everything but their id,
        // and they are expected in the order given here.
        EquipmentItemModel[] items =
        [
            Item("gun1", EquipmentType.RangeWeapon, EntityRarity.Common), Item("gun1b", EquipmentType.RangeWeapon, EntityRarity.Common), Item("boots1", EquipmentType.Feet, EntityRarity.Common),
            Item("gun4", EquipmentType.RangeWeapon, EntityRarity.Epic), Item("hat4", EquipmentType.Head, EntityRarity.Epic),
        ];
        // The boots' slot is at 5, so the common boots come before epic items when sorting by
        // level. The other two slots tie at 1, and there the epic gun and hat come before the
        // common guns.
        EquipmentSlotModel[] slots = [Slot(EquipmentType.RangeWeapon, 1), Slot(EquipmentType.Head, 1), Slot(EquipmentType.Feet, 5)];
        var order = string.Join(' ', EquipmentSortUtil.Sort(items, slots, type).Select(item => item.Id));
        Assert.True(expected == order, $"{why}: {order}");
    }

    private static EquipmentItemModel Item(string id, EquipmentType type, EntityRarity rarity) => new(id, new EquipmentItemConfig { Type = type }, rarity);

    private static EquipmentSlotModel Slot(EquipmentType type, int level) => new(type, new EquipmentSlotConfig(), level, "");
}
