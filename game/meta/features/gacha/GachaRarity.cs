namespace Vortane.Meta.Features.Gacha;

public enum GachaRarity
{
    Common = 0,
    Rare = 1,

    /// <summary>Can be drawn again and again.</summary>
    ExtraRare = 2,
}

public static class GachaRarityExtensions
{
    public static Term ToTerm(this GachaRarity rarity) => new($"Gacha/GachaRarity/{rarity}");
}
