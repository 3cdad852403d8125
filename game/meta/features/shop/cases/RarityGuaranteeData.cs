namespace Vortane.Meta.Features.Shop;

/// <param name="RemainAttempts">The number of draws until it is guaranteed; 1 is the next draw.</param>
public readonly record struct RarityGuaranteeData(EntityRarity Rarity, int RemainAttempts);
