namespace Vortane.Meta.Features.Shop;

/// <param name="RemainAttempts">Draws up to the one that is sure to have it; 1 is the next.</param>
public readonly record struct RarityGuaranteeData(EntityRarity Rarity, int RemainAttempts);
