/*
 * Holds the state common to offers sold for a currency or an advertisement, and the base of their
 * stored data. The config gives the fixed values, and the stored entity, if there is one, the
 * advertisements left.
 */
namespace Vortane.Meta.Features.Shop;

/// <inheritdoc/>
public abstract class PosterOfferModel(PosterOfferConfig config, PosterOfferEntity? entity) : OfferModel(config.Id), IPosterOfferModel
{
    public EntityQuantity<IRewardable> Product { get; } = new(config.Product.Entity, config.Product.Quantity);

    public IPrice? Price { get; } = config.Price;

    /// <summary>
    /// Starts as configured but can change, so it may differ from the one in Config.
    /// </summary>
    public PurchaseMethod PurchaseMethod { get; set; } = config.PurchaseMethod;

    public bool LimitedAdPurchase { get; } = config.LimitedAdPurchase;

    /// <summary>
    /// With a limit of 3, a stored 1 gives 1 and no stored data gives 3. Without a limit it is 0,
    /// which does not mean used up.
    /// </summary>
    public int AdPurchaseLeft { get; set; } = config.LimitedAdPurchase ? entity?.AdPurchaseLeft ?? config.AdPurchaseLimit : 0;

    public SceneObject? Template { get; } = config.Template;

    public PosterOfferConfig Config { get; } = config;

    /// <returns>Whether there was one to use up.</returns>
    public bool UseAdPurchase()
    {
        // Offers without a limit return false too, as they have nothing to count. The check keeps
        // the number from going below 0.
        if (!LimitedAdPurchase || AdPurchaseLeft <= 0)
            return false;
        AdPurchaseLeft--;
        return true;
    }
}

/// <summary>The stored data of an offer.</summary>
public abstract class PosterOfferEntity
{
    public string Id = "";
    public int AdPurchaseLeft;
}
