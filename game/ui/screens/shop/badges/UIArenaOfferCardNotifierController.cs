/*
 * Links an arena card's badge to the stored set of seen offers. The base Tick decides when to ask
 * and when to mark; this class supplies the ID and the storage.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIArenaOfferCardNotifierController : UIOfferCardNotifierController
{
    [Authored] private UIArenaOfferCard _card = null!;

    private ArenaOffersNotifierService _notifierService = null!;

    /// <summary>
    /// Null until the card has data, which makes Tick return early.
    /// </summary>
    protected override string? OfferId => _card.Data?.OfferId;

    [Inject]
    public void Constructor(TickableJobService tickService, ArenaOffersNotifierService notifierService)
    {
        Constructor(tickService);
        _notifierService = notifierService;
    }

    protected override bool IsViewed(string offerId) => _notifierService.IsOfferViewed(offerId);

    protected override void SetViewed(string offerId) => _notifierService.SetOfferViewed(offerId);
}
