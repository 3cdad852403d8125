/*
 * Shows the case tab's badge while any case has an active free draw. Seeing the page doesn't clear
 * it; only the offers' state does.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UICaseOffersTabNotifierController : UIShopTabNotifierController
{
    private CaseOffersNotifierService _notifierService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, CaseOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override void Tick() => SetVisible(_notifierService.HasFreeDrawOffers());
}
