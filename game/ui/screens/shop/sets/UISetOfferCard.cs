/*
 * Draws one set offer from its Data, with the number of purchases left deciding between the
 * buyable and the sold-out look.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public sealed class UISetOfferCard : UISimpleOfferCard<SetOfferCardData>
{
    [Authored] private UIViewMediator _benefit = null!;
    [Authored] private UIGenericCard[] _productCards = [];
    [Authored] private LocalText _purchasesLeft = null!;
    [Authored] private SceneObject _soldOut = null!;
    [Authored] private SceneObject _adPrice = null!;
    [Authored] private SceneObject _disabledLayout = null!;

    protected override void UpdateLayout()
    {
        // With 0 left, the button locks, the count and ad price hide, and the sold-out and
        // disabled objects show. The products are shown either way.
        var isLeft = Data.PurchasesLeft > 0;
        Button.Interactable = isLeft;
        _benefit.ShowFlag(isLeft ? Data.Benefit : default);
        _purchasesLeft.Set("COUNT", Data.PurchasesLeft.ToString(CultureInfo.InvariantCulture));
        _purchasesLeft.SceneObject.Active = isLeft;
        _soldOut.Active = !isLeft;
        _adPrice.Active = isLeft && Data.PurchaseMethod == PurchaseMethod.Advertising;
        _productCards.ShowProducts(Data.ProductsData);
        _disabledLayout.Active = !isLeft;
    }
}
