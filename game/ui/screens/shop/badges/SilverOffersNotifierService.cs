/*
 * Counts the silver offers as unseen while at least one is paid for by advertising.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class SilverOffersNotifierService(SilverOffersService offersService) : IShopNotifierMember
{
    public bool IsViewed => !HasAdPurchase();

    public bool HasAdPurchase() => offersService.GetOffers().Offers.Any(offer => offer.PurchaseMethod == PurchaseMethod.Advertising);
}
