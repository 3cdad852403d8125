/*
 * Counts the case offers as unseen while any free draw is active, asking the service each time and
 * storing nothing.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class CaseOffersNotifierService(CaseOffersService service) : IShopNotifierMember
{
    public bool IsViewed => !HasFreeDrawOffers();

    public bool HasFreeDrawOffers() => service.GetOffers().Offers.Any(offer => offer.FreeDraw is { IsActive: true });

    public bool HasOfferFreeDraw(string offerId) => service.GetOffers().GetOffer(offerId).FreeDraw is { IsActive: true };
}
