/*
 * Asks the notifier service at each tick whether there is an ad purchase, and shows or hides the
 * tab's marks to match.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UISilverOfferTabNotifierController : UIShopTabNotifierController
{
    private SilverOffersNotifierService _notifierService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, SilverOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override void Tick() => SetVisible(_notifierService.HasAdPurchase());
}
