/*
 * Keeps one card per offer, found by the offer's id. Init creates the cards and Dispose destroys
 * them; in between, a card is refreshed by giving it new data made from the present offer. A press
 * goes from the card through OnCardClicked to PurchaseOffer, which derived pages define and which
 * can end in ShowPurchase.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>A page with one card for each offer of its section.</summary>
public abstract class UIOffersPage<TOffer, TCard, TData> : UIShopPage
    where TOffer : class, IOfferModel
    where TCard : UISimpleOfferCard<TData>
{
    [Authored] private UiRect _cardsContainer = null!;
    [Authored] private UIRewardsDisplayModal _productsDisplayModal = null!;

    private readonly Dictionary<string, TCard> _cards = [];
    private ITemplateFactory _templateFactory = null!;

    protected RewardCardDataFactory RewardCardDataFactory { get; private set; } = null!;

    protected abstract IOffersSectionModel<TOffer> Section { get; }

    /// <summary>
    /// A derived page can override this to create cards for only some of the offers.
    /// </summary>
    protected virtual IEnumerable<TOffer> ShownOffers => Section.Offers;

    [Inject]
    public void PageConstructor(ITemplateFactory templateFactory, RewardCardDataFactory rewardCardDataFactory) =>
        (_templateFactory, RewardCardDataFactory) = (templateFactory, rewardCardDataFactory);

    public override void Init()
    {
        foreach (var offer in ShownOffers)
        {
            var card = _templateFactory.Instantiate<TCard>(GetTemplate(offer), _cardsContainer);
            // Set before the event is subscribed, because a press reads the id from the data.
            card.Data = CreateCardData(offer);
            card.Clicked += OnCardClicked;
            // Ids must be unique within the section, as Add throws on a second one.
            _cards.Add(offer.Id, card);
            OnCardCreated(card);
        }
    }

    public override void Dispose()
    {
        foreach (var card in _cards.Values)
        {
            // A card may have been destroyed already, together with its parent.
            if (card.Exists())
                card.SceneObject.Destroy();
        }

        _cards.Clear();
    }

    protected abstract SceneObject GetTemplate(TOffer offer);

    protected abstract TData CreateCardData(TOffer offer);

    /// <summary>Called when the player chooses the offer.</summary>
    protected abstract void PurchaseOffer(string offerId);

    protected abstract string GetOfferId(TData data);

    protected virtual void OnCardCreated(TCard card)
    {
    }

    protected void UpdateCards()
    {
        // Only cards made by Init are refreshed. An offer with a new id gets none here, and each
        // known id must still be found in the section.
        foreach (var offerId in _cards.Keys)
            UpdateCard(offerId);
    }

    /// <summary>Shows what was granted, and updates the offer.</summary>
    protected void ShowPurchase(string offerId, IEnumerable<EntityQuantity<IRewardable>> rewards)
    {
        // The card is updated first, so it is already current behind the window with the rewards.
        UpdateCard(offerId);
        _productsDisplayModal.Show([.. rewards.Select(RewardCardDataFactory.Create)]);
    }

    private void UpdateCard(string offerId) => _cards[offerId].Data = CreateCardData(Section.GetOffer(offerId));

    private void OnCardClicked(UISimpleOfferCard<TData> card) => PurchaseOffer(GetOfferId(card.Data));
}
