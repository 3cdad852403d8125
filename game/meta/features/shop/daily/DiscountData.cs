namespace Vortane.Meta.Features.Shop;

/// <summary>The badge on a card that says how much cheaper it is than usual.</summary>
public readonly record struct DiscountData([field: Authored] OfferDiscountType Type, [field: Authored] int Value)
{
    public bool IsDiscount => Type != OfferDiscountType.None;
}
