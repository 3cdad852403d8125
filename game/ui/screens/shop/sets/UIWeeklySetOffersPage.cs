/*
 * Feeds the set page with the weekly offers, and redraws it on WeeklyUpdated from Init until
 * Dispose.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIWeeklySetOffersPage : UISetOffersPage
{
    public override void Init()
    {
        base.Init();
        OffersService.WeeklyUpdated += OnOffersUpdated;
    }

    public override void Dispose()
    {
        // Otherwise the service would keep calling a disposed page.
        OffersService.WeeklyUpdated -= OnOffersUpdated;
        base.Dispose();
    }

    protected override ISetOffersSubsectionModel GetOffers() => OffersService.GetWeeklyOffers();

    protected override Task<PurchaseResult> PurchaseOfferAsync(string offerId) => OffersService.PurchaseWeeklyAsync(offerId);
}
