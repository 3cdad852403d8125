/*
 * Makes a Term from the rarity's name, so renaming a member changes it.
 */
namespace Vortane.Meta.Features.Inventory.Common;

public static class EntityRarityExtensions
{
    public static Term ToTerm(this EntityRarity rarity) => new($"Common/EntityRarity/{rarity}");
}
