/*
 * Names the equipment kinds, each with an explicit number.
 */
namespace Vortane.Core;

public enum EquipmentType
{
    Weapon = 0,
    Armor = 1,
    Boots = 2,
    Gadget = 3,
}
