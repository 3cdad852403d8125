/*
 * Ties the set offers page to the daily sets: offers, purchase and update event all come from the
 * daily side of OffersService. The event is held only between Init and Dispose.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIDailySetOffersPage : UISetOffersPage
{
    public override void Init()
    {
        base.Init();
        OffersService.DailyUpdated += OnOffersUpdated;
    }

    public override void Dispose()
    {
        OffersService.DailyUpdated -= OnOffersUpdated;
        base.Dispose();
    }

    protected override ISetOffersSubsectionModel GetOffers() => OffersService.GetDailyOffers();

    protected override Task<PurchaseResult> PurchaseOfferAsync(string offerId) => OffersService.PurchaseDailyAsync(offerId);
}
