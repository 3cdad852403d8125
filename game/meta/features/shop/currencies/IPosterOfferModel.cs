namespace Vortane.Meta.Features.Shop;

/// <inheritdoc cref="PosterOfferConfig"/>
public interface IPosterOfferModel : IOfferModel
{
    EntityQuantity<IRewardable> Product { get; }

    /// <summary>None if only an advertisement can pay for it.</summary>
    IPrice? Price { get; }

    /// <summary>How it is paid at the moment.</summary>
    PurchaseMethod PurchaseMethod { get; }

    bool LimitedAdPurchase { get; }

    /// <summary>In this period.</summary>
    int AdPurchaseLeft { get; }

    /// <summary>Its card.</summary>
    SceneObject? Template { get; }
}
