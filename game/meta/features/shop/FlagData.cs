namespace Vortane.Meta.Features.Shop;

/// <summary>A small flag on an offer's card that shows its advantage.</summary>
public readonly record struct FlagData([field: Authored] OfferFlagType Type, [field: Authored] int Value)
{
    public bool IsFlag => Type != OfferFlagType.None;
}

public enum OfferFlagType : byte
{
    None = 0,
    Regular = 1,
    Red = 2,
    Gold = 3,
}

public enum OfferDiscountType : byte
{
    None = 0,
    Regular = 1,
    Red = 2,
}
