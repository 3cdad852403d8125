namespace Vortane.Meta.Features.Shop;

/// <summary>Sells an amount of a currency.</summary>
public abstract class CurrencyOfferConfig : OfferConfig
{
    [field: Authored] public EntityQuantity<CurrencyConfig> Product { get; init; } = null!;

    /// <summary>What its card shows.</summary>
    [field: Authored] public SceneObject? Template { get; init; }
}
