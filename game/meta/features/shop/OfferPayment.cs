namespace Vortane.Meta.Features.Shop;

/// <summary>
/// The steps of every purchase: pay, then grant. Check before the payment that there is something to grant. There must
/// be no await between registering a placement and the change that it belongs to.
/// </summary>
public sealed class OfferPayment(
    IAdsService adsService,
    CurrencyService currencyService,
    CurrencyPlacements currencyPlacements,
    RewardCollectorService rewardCollectorService,
    ILogger<OfferPayment> logger)
{
    /// <returns>Whether the player has watched it to its end; otherwise nothing was paid.</returns>
    public async Task<bool> PayByAdvertisementAsync(string placement, string offerId)
    {
        var result = await adsService.ShowRewardedVideoAsync(placement);
        if (!result.Success)
            logger.LogError($"Failed to show rewarded video for offer '{offerId}' reason '{result.Error}'");
        return result.Success;
    }

    /// <param name="what">The end of the error message when the player has too little.</param>
    public void PayInCurrency(IPrice price, string offerId, string what = "to purchase offer")
    {
        if (!currencyService.HasEnough(price))
            throw new InvalidOperationException($"Not enough '{price}' {what} '{offerId}'");
        currencyPlacements.RegisterPlacement(offerId);
        currencyService.Deduct(price);
    }

    /// <summary>Grants all products and returns what they were converted to.</summary>
    /// <param name="placement">For the currencies among them.</param>
    public IReadOnlyList<EntityQuantity<IRewardable>> Grant(string placement, params IEnumerable<EntityQuantity<IRewardable>> products)
    {
        var granted = new List<EntityQuantity<IRewardable>>();
        foreach (var product in products)
        {
            if (product.Entity.Kind == EntityKind.Currency)
                currencyPlacements.RegisterPlacement(placement);
            granted.AddRange(rewardCollectorService.Collect(product));
        }

        return granted;
    }
}
