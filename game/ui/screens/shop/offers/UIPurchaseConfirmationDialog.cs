/*
 * Lists products with their price and runs a callback if the player confirms. Show with arguments
 * fills the window from a card pool before it opens, and Hide returns the cards and forgets the
 * callback, so closing the window in another way buys nothing.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Asks once more before something is paid.</summary>
public sealed class UIPurchaseConfirmationDialog : UIModalWindow
{
    [Authored] private UiRect _cardsContainer = null!;
    [Authored] private Text _productNames = null!;
    [Authored] private UIPriceWidget _priceWidget = null!;
    [Authored] private Button _confirmButton = null!;

    private readonly List<UIGenericCard> _cards = [];
    private UIGenericCardPool _rewardCardPool = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private Action? _onConfirmDelegate;

    [Inject]
    public void Constructor(UIGenericCardPool rewardCardPool, RewardCardDataFactory rewardCardDataFactory) =>
        (_rewardCardPool, _rewardCardDataFactory) = (rewardCardPool, rewardCardDataFactory);

    public void Show(IEnumerable<EntityQuantity<IRewardable>> products, IPrice price, Action onConfirm)
    {
        _priceWidget.SetPrice(price);
        // Show may be called again without a Hide in between, so older cards go back first.
        ReleaseCards();
        foreach (var product in products)
        {
            var card = _rewardCardPool.Get();
            card.SetData(_rewardCardDataFactory.CreateOfferProduct(product));
            card.SceneObject.SetParent(_cardsContainer.SceneObject, keepWorld: false);
            _cards.Add(card);
        }

        // Reads the names from the cards just filled, one line for each product.
        _productNames.Content = string.Join('\n', _cards.Select(card => World.Texts.Translate(card.Data.Entity.Name.Name)));
        _onConfirmDelegate = onConfirm;
        Show();
    }

    public override void Hide()
    {
        ReleaseCards();
        _onConfirmDelegate = null;
        base.Hide();
    }

    protected override void WhenStarted() => _confirmButton.Clicked.Add(Confirm);

    protected override void WhenDestroyed() => ReleaseCards();

    private void Confirm()
    {
        // Hide clears the field, so the callback is taken out first. It then runs with the window
        // closed, and a second press finds null and does nothing.
        var confirmed = _onConfirmDelegate;
        Hide();
        confirmed?.Invoke();
    }

    private void ReleaseCards() => _rewardCardPool.ReleaseAll(_cards);
}
