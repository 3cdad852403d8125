namespace Vortane.Core.UI;

public static class EquippedWeaponExtensions
{
    /// <summary>What the selected hero's class carries in the weapon slot, or nothing.</summary>
    public static IRangeWeapon? FindEquippedRangeWeapon(this InventoryFacade inventory)
    {
        foreach (var item in inventory.GetEquippedItems())
        {
            if (item.Model.Config.Type == EquipmentType.RangeWeapon)
                return item.Model.Config as IRangeWeapon;
        }

        return null;
    }
}
