/*
 * Shows the daily tab's badge until the current product of every daily offer has been seen,
 * checking again on each Tick.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIDailyOffersTabNotifierController : UIShopTabNotifierController
{
    private DailyOffersNotifierService _notifierService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, DailyOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override void Tick() => SetVisible(!_notifierService.IsAllViewed());
}
