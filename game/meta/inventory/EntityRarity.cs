/*
 * Rarities as byte values, rising from None to Legendary.
 */
namespace Vortane.Meta.Features.Inventory.Common.Model;

public enum EntityRarity : byte
{
    None = 0,
    Common = 1,
    Uncommon = 2,
    Rare = 3,
    Epic = 4,
    Legendary = 5,
}
