/*
 * Shows the arena tab's badge while an available offer is unseen. Each Tick asks the service
 * again, so no event is needed.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIArenaOffersTabNotifierController : UIShopTabNotifierController
{
    private ArenaOffersNotifierService _notifierService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, ArenaOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override void Tick() => SetVisible(!_notifierService.IsAllViewed());
}
