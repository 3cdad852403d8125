/*
 * Fills a page with the benefit and products of a variant that it gets through a delegate, and
 * passes presses on the purchase button to another. Init supplies both delegates and the card
 * factory, so it has to run before Show and before a press.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

/// <summary>One variant of the beginners' gift.</summary>
public sealed class UIBannerOfferPage : TabPage, INormalised
{
    [Authored] private UIOfferFlag _benefit = null!;
    [Authored] private List<UIGenericCard> _productCards = new(BannerOfferVariantConfig.ProductsLimit);
    [Authored] private Button _purchaseButton = null!;

    private Func<IBannerOfferVariantModel> _getVariantDelegate = null!;
    private Action _purchaseVariantDelegate = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;

    public void Init(Func<IBannerOfferVariantModel> getVariantDelegate, Action purchaseVariantDelegate, RewardCardDataFactory rewardCardDataFactory) =>
        (_getVariantDelegate, _purchaseVariantDelegate, _rewardCardDataFactory) = (getVariantDelegate, purchaseVariantDelegate, rewardCardDataFactory);

    public override void Show()
    {
        base.Show();
        // Asked for again at each showing, so the page follows what the delegate returns at that
        // time.
        var variant = _getVariantDelegate();
        _benefit.SetData(variant.Benefit.ToString(CultureInfo.InvariantCulture));
        _productCards.ShowProducts([.. variant.Products.Select(_rewardCardDataFactory.CreateOfferProduct)]);
    }

    void INormalised.Normalise(string address) => _productCards.CutTo(BannerOfferVariantConfig.ProductsLimit);

    protected override void WhenStarted() => _purchaseButton.Clicked.Add(Purchase);

    private void Purchase() => _purchaseVariantDelegate();
}
