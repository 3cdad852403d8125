/*
 * Adds to the offer id what a card that sells several products together shows.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class SetOfferCardData : OfferCardData
{
    public FlagData Benefit { get; init; }
    public RewardCardData[] ProductsData { get; init; } = [];
    public int PurchasesLeft { get; init; }
    public PurchaseMethod PurchaseMethod { get; init; }
}
