/*
 * Writes a discount as a percentage, so 30 becomes 30%, and carries the type by which
 * UIViewMediator selects it.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIOfferDiscount : SceneComponent, IIdentifiable<OfferDiscountType>
{
    [Authored] private Text _text = null!;
    [Authored("discountType")] private OfferDiscountType _type;

    public OfferDiscountType Id => _type;

    public void SetValue(int value) => _text.Content = $"{value.ToString(CultureInfo.InvariantCulture)}%";
}
