/*
 * Connects the gold offers to the cards and the timer, while the purchase itself runs through the
 * base page. Two events of the service refresh the page, and both are subscribed after the cards
 * exist and released before they are destroyed.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells gems.</summary>
public sealed class UIGoldOffersPage : UICurrencyOffersPage<IGoldOfferModel, UIGoldOfferCard, GoldOfferCardData>
{
    [Authored] private UIUpdateTimer _updateTimer = null!;

    private GoldOffersService _offerService = null!;

    protected override IOffersSectionModel<IGoldOfferModel> Section => _offerService.GetOffers();

    [Inject]
    public void Constructor(GoldOffersService offerService) => _offerService = offerService;

    public override void Init()
    {
        base.Init();
        _offerService.Updated += OnOffersUpdated;
        // The end of a bonus changes only what the cards show, so the timer is left alone.
        _offerService.BonusDeactivated += UpdateCards;
        _updateTimer.SetTime(_offerService.GetOffers().UpdateTime);
    }

    public override void Dispose()
    {
        _offerService.Updated -= OnOffersUpdated;
        _offerService.BonusDeactivated -= UpdateCards;
        base.Dispose();
    }

    protected override Task<PurchaseResult> PurchaseOfferAsync(string offerId) => _offerService.PurchaseAsync(offerId);

    protected override GoldOfferCardData CreateCardData(IGoldOfferModel offer) => GoldOfferCardData.From(offer);

    private void OnOffersUpdated()
    {
        // New offers bring a new end time, which the timer can't learn by itself.
        _updateTimer.SetTime(_offerService.GetOffers().UpdateTime);
        UpdateCards();
    }
}
