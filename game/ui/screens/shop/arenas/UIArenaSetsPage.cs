/*
 * Lists the available arena offers, highest arena index first, and gives each a card colour in
 * turn. Init resets the colours and then lets the base page build its cards; CreateCardData turns
 * each offer into card data and looks up or assigns its colour. A purchase runs asynchronously and
 * ends by showing the rewards.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Gives a gift for each mission that the player has reached, the latest first.</summary>
public sealed class UIArenaSetsPage : UIOffersPage<IArenaOfferModel, UIArenaOfferCard, ArenaOfferCardData>
{
    [Authored] private SceneObject _cardTemplate = null!;
    [Authored] private ScrollView _scrollRect = null!;

    /// <summary>
    /// Colours by offer ID, which is how a card finds its colour again when its data is rebuilt.
    /// </summary>
    private readonly Dictionary<string, UIArenaOfferCard.CardType> _types = [];
    private ArenaOffersService _arenaOffersService = null!;
    private UIArenaOfferCard.CardType _currentCardType;

    protected override IOffersSectionModel<IArenaOfferModel> Section => _arenaOffersService.GetOffers();

    protected override IEnumerable<IArenaOfferModel> ShownOffers => Section.Offers.Where(offer => offer.IsAvailable).OrderByDescending(offer => offer.ArenaIndex);

    [Inject]
    public void Constructor(ArenaOffersService arenaOffersService) => _arenaOffersService = arenaOffersService;

    public override void Init()
    {
        // Reset before the base creates the cards, so that the first card is red again after each
        // Init.
        _currentCardType = UIArenaOfferCard.CardType.Red;
        _types.Clear();
        base.Init();
    }

    protected override SceneObject GetTemplate(IArenaOfferModel offer) => _cardTemplate;

    protected override string GetOfferId(ArenaOfferCardData data) => data.OfferId;

    /// <summary>
    /// Without the list, the controller's Tick can't tell that the card is in view and doesn't mark
    /// it as seen.
    /// </summary>
    protected override void OnCardCreated(UIArenaOfferCard card) => card.NotifierController.ScrollRect = _scrollRect;

    protected override ArenaOfferCardData CreateCardData(IArenaOfferModel offer)
    {
        // A card keeps its colour when its data changes.
        if (!_types.TryGetValue(offer.Id, out var type))
            _types.Add(offer.Id, type = GetNextCardType());
        return new ArenaOfferCardData
        {
            OfferId = offer.Id,
            Type = type,
            ArenaIndex = offer.ArenaIndex,
            Benefit = offer.Benefit,
            ProductsData = [.. offer.Products.Select(RewardCardDataFactory.CreateOfferProduct)],
            IsPurchased = offer.IsPurchased,
        };
    }

    /// <summary>
    /// The caller doesn't wait for the purchase; the rewards are shown once the service has
    /// answered.
    /// </summary>
    protected override void PurchaseOffer(string offerId) => PurchaseAsync(offerId).Forget();

    private async Task PurchaseAsync(string offerId)
    {
        var result = await _arenaOffersService.PurchaseAsync(offerId);
        ShowPurchase(offerId, result.Rewards!);
    }

    private UIArenaOfferCard.CardType GetNextCardType()
    {
        var type = _currentCardType;
        // Wraps around after the last colour: Green is 2, and (2 + 1) % 3 gives 0, which is Red.
        _currentCardType = (UIArenaOfferCard.CardType)(((int)type + 1) % Enum.GetValues<UIArenaOfferCard.CardType>().Length);
        return type;
    }
}
