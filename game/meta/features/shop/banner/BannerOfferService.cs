/*
 * Offers the variants of the gift until one of them is taken. Initialize must run first, as it
 * sets the flag and the variants that the purchase relies on.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Gives the beginners' gift, once for ever.</summary>
public sealed class BannerOfferService(BannerOfferModel model, OfferPayment payment)
{
    public event Action? Purchased;

    public bool IsPurchased => model.IsPurchased;

    public void Initialize(BannerOfferConfig config, BannerOfferEntity? entity)
    {
        // No stored entity counts as not purchased.
        model.IsPurchased = entity is { Purchased: true };
        model.Variants = model.IsPurchased ? [] : [.. config.Variants.Select(variant => new BannerOfferVariantModel(variant))];
    }

    public IReadOnlyList<IBannerOfferVariantModel> GetVariants() => model.Variants;

    public Task<PurchaseResult> PurchaseAsync(string variantId)
    {
        if (model.IsPurchased)
            throw new InvalidOperationException("Banner offer already purchased");
        // The variant is looked up before anything is granted, so an unknown id throws and leaves
        // the gift available.
        var granted = payment.Grant(CurrencyPlacements.STARTER_PACK, model.GetVariant(variantId).Products);
        model.IsPurchased = true;
        model.IsDirty = true;
        // Raised last, so that handlers already see IsPurchased as true.
        Purchased.Raise();
        return Task.FromResult(PurchaseResult.FromSuccess(granted));
    }
}
