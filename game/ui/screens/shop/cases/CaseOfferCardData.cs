/*
 * Adds the case offer to the data that a card shows.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class CaseOfferCardData : OfferCardData
{
    public ICaseOfferModel Offer { get; init; } = null!;
}
