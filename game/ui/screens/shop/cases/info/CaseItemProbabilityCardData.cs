/*
 * Carries one item, the rarity to show it in and its chance to UICaseItemProbabilityCard.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <param name="chance">From 0 to 1.</param>
public sealed class CaseItemProbabilityCardData(EquipmentItemConfig config, EntityRarity rarity, float chance)
{
    public EquipmentItemConfig config = config;
    public EntityRarity rarity = rarity;
    public float chance = chance;
}
