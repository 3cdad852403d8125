/*
 * Runs the silver section: Initialize builds the offers, PurchaseAsync charges by each offer's
 * current payment method, and Renew refills the advertisements. An offer that has used up its
 * limited advertisements sells for currency until the renewal, so UpdatePurchaseMethod has to
 * follow each change of AdPurchaseLeft.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Sells coins.</summary>
public sealed class SilverOffersService(SilverOffersSectionModel model, ITimeService timeService, OfferPayment payment) : IDisposable
{
    private const string AdPlacement = "SilverOffer";

    private readonly RefreshSchedule _schedule = new(model, timeService);

    /// <summary>Raised when offers can be paid with advertisements again.</summary>
    public event Action? Updated;

    public event Action<ISilverOfferModel>? Purchased;

    public void Initialize(SilverOffersSectionConfig config, SilverOffersSectionEntity? entity)
    {
        _schedule.Begin(config.UpdateInterval, entity?.UpdateTimestamp);
        model.Offers = [.. config.Offers.Select(offer => new SilverOfferModel(offer, entity?.Offers?.FirstOrDefault(saved => saved.Id == offer.Id)))];
        _schedule.Follow(Renew, () => Updated.Raise());
    }

    public ISilverOffersSectionModel GetOffers() => model;

    public async Task<PurchaseResult> PurchaseAsync(string offerId)
    {
        var offer = model.GetOffer(offerId);
        var placement = CurrencyPlacements.SHOP_PURCHASE;
        if (offer.PurchaseMethod == PurchaseMethod.Advertising)
        {
            // An advertisement that fails ends the purchase here, before anything is counted,
            // granted or raised.
            if (!await payment.PayByAdvertisementAsync(AdPlacement, offerId))
                return PurchaseResult.FromError(PurchaseError.Advertising);
            placement = CurrencyPlacements.SHOP_RV;
            model.IsDirty |= offer.UseAdPurchase();
            // Once the count has reached 0, this makes the next purchase take the price instead of
            // another advertisement.
            offer.UpdatePurchaseMethod();
        }
        else
        {
            payment.PayInCurrency(offer.Price!, offerId);
        }

        var rewards = payment.Grant(placement, offer.Product);
        // Raised after the grant, so listeners find the rewards already given.
        Purchased.Raise(offer);
        return PurchaseResult.FromSuccess(rewards);
    }

    public void Dispose() => _schedule.Dispose();

    private void Renew()
    {
        foreach (var offer in model.Offers)
        {
            offer.AdPurchaseLeft = offer.Config.AdPurchases;
            // Brings offers that had gone over to currency back to their configured method.
            offer.UpdatePurchaseMethod();
        }
    }
}
