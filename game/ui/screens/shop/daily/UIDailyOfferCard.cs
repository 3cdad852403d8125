/*
 * Shows a daily offer either as open, with price and discount, or as sold out, with the button
 * locked. The number of purchases left decides between the two, and UpdateLayout sets both sides
 * every time, because a card gets new data when its offer changes.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIDailyOfferCard : UISimpleOfferCard<DailyOfferCardData>
{
    [Authored] private UIViewMediator _discount = null!;
    [Authored] private LocalText _productName = null!;
    [Authored] private UIGenericCard _productCard = null!;
    [Authored] private SceneObject _soldOut = null!;
    [Authored] private UIPriceWidget _priceWidget = null!;
    [Authored] private SceneObject _disabledLayout = null!;
    [Authored] private UIDailyOfferCardNotifierController _notifierController = null!;

    public UIDailyOfferCardNotifierController NotifierController => _notifierController;

    protected override void UpdateLayout()
    {
        var isLeft = Data.PurchasesLeft > 0;
        Button.Interactable = isLeft;
        _productName.Term = Data.ProductNameTerm;
        _productCard.SetData(Data.ProductData);
        _soldOut.Active = !isLeft;
        _disabledLayout.Active = !isLeft;
        _priceWidget.SetPrice(Data.Price);
        _priceWidget.SceneObject.Active = isLeft;
        // Activate shows just the view that matches the discount type. Without Deactivate, a card
        // that has just been bought would keep its old discount.
        if (isLeft)
            _discount.Activate<OfferDiscountType, UIOfferDiscount>(Data.Discount.Type, view => view.SetValue(Data.Discount.Value));
        else
            _discount.Deactivate();
    }
}
