/*
 * Pairs a rarity with its chance; both can be changed after construction.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <param name="chance">From 0 to 1.</param>
public sealed class CaseExcludeChanceCardData(EntityRarity rarity, float chance)
{
    public EntityRarity rarity = rarity;
    public float chance = chance;
}
