/*
 * Runs the gold section. Initialize builds the offers from the config and the saved state,
 * PurchaseAsync takes an advertisement or currency and grants the product, and Renew refills the
 * advertisements when the schedule asks for it. A purchase that changes the model also marks it
 * dirty.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Sells gems, in the shop and to players who want to continue a battle.</summary>
public sealed class GoldOffersService(GoldOffersSectionModel model, ITimeService timeService, OfferPayment payment) : IDisposable
{
    private const string AdPlacement = "GoldOffer";

    private readonly RefreshSchedule _schedule = new(model, timeService);

    /// <summary>Raised when offers can be paid with advertisements again.</summary>
    public event Action? Updated;

    /// <summary>Raised when the player has paid for the purchase that gives twice as much.</summary>
    public event Action? BonusDeactivated;

    public void Initialize(GoldOffersSectionConfig config, GoldOffersSectionEntity? entity)
    {
        _schedule.Begin(config.UpdateInterval, entity?.UpdateTimestamp);
        model.Offers = [.. config.Offers.Select(offer => new GoldOfferModel(offer, entity?.Offers?.FirstOrDefault(saved => saved.Id == offer.Id)))];
        // The pattern accepts both a missing save and a saved true, so a new player gets the bonus
        // if the config enables it, and a saved false keeps it off. It comes after Offers because
        // the setter copies the flag onto them.
        model.PurchaseBonusActive = config.EnablePurchaseBonus && entity is null or { PurchaseBonusActive: true };
        _schedule.Follow(Renew, () => Updated.Raise());
    }

    public IGoldOffersSectionModel GetOffers() => model;

    public async Task<PurchaseResult> PurchaseAsync(string offerId)
    {
        var offer = model.GetOffer(offerId);
        // Worked out before the payment, because the bonus is switched off before the grant: with
        // it, a quantity of 50 is granted as 100.
        var product = model.PurchaseBonusActive ? new EntityQuantity<IRewardable>(offer.Product.Entity, offer.Product.Quantity * 2) : offer.Product;
        var placement = CurrencyPlacements.SHOP_PURCHASE;
        if (offer.PurchaseMethod == PurchaseMethod.Advertising)
        {
            // Tested before the advertisement starts, so nobody watches one for nothing.
            if (offer is { LimitedAdPurchase: true, AdPurchaseLeft: < 1 })
                throw new InvalidOperationException($"Offer '{offerId}' has no advertisements left in this period");
            if (!await payment.PayByAdvertisementAsync(AdPlacement, offerId))
                return PurchaseResult.FromError(PurchaseError.Advertising);
            placement = CurrencyPlacements.SHOP_RV;
            // The |= keeps a change that is already waiting when UseAdPurchase returns false.
            model.IsDirty |= offer.UseAdPurchase();
        }
        else
        {
            payment.PayInCurrency(offer.Price!, offerId);
        }

        // An advertisement that failed has returned by now, so it doesn't use up the bonus.
        if (model.PurchaseBonusActive)
        {
            model.PurchaseBonusActive = false;
            model.IsDirty = true;
            BonusDeactivated.Raise();
        }

        return PurchaseResult.FromSuccess(payment.Grant(placement, product));
    }

    public void Dispose() => _schedule.Dispose();

    private void Renew()
    {
        foreach (var offer in model.Offers)
            offer.AdPurchaseLeft = offer.Config.AdPurchases;
    }
}
