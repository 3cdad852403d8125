/*
 * Links a daily card's badge to the products last seen. The offer ID is enough here, because the
 * service looks up the current product itself, so a changed product brings the badge back.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIDailyOfferCardNotifierController : UIOfferCardNotifierController
{
    [Authored] private UIDailyOfferCard _card = null!;

    private DailyOffersNotifierService _notifierService = null!;

    protected override string? OfferId => _card.Data?.OfferId;

    [Inject]
    public void Constructor(TickableJobService tickService, DailyOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override bool IsViewed(string offerId) => _notifierService.IsOfferViewed(offerId);

    protected override void SetViewed(string offerId) => _notifierService.SetViewed(offerId);
}
