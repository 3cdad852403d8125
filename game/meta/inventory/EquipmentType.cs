namespace Vortane.Meta.Features.Inventory.Common.Model;

/// <summary>Where an item is worn.</summary>
public enum EquipmentType
{
    Head = 0,
    Body = 1,
    Arms = 2,
    Feet = 3,
    RangeWeapon = 4,
    Legs = 5,
}
