/*
 * Shows a case card's badge while its offer has an active free draw. Before the card has data
 * there is no news, and the service isn't asked.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UICaseOfferCardNotifierController : UIConditionalNotifierController
{
    [Authored] private UICaseOfferCard _card = null!;

    private CaseOffersNotifierService _notifierService = null!;

    protected override bool HasNews => _card.Data is { } data && _notifierService.HasOfferFreeDraw(data.OfferId);

    [Inject]
    public void Constructor(TickableJobService tickService, CaseOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }
}
