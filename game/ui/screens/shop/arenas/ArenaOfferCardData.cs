/*
 * Carries what an arena offer card shows; its properties are set at creation, so changes need a
 * new instance.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class ArenaOfferCardData : OfferCardData
{
    public UIArenaOfferCard.CardType Type { get; init; }

    /// <summary>From 0 on.</summary>
    public int ArenaIndex { get; init; }

    public FlagData Benefit { get; init; }
    public IReadOnlyList<RewardCardData> ProductsData { get; init; } = [];
    public bool IsPurchased { get; init; }
}
