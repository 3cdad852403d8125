namespace Vortane.Meta.Features.Shop;

/// <summary>
/// The steps of which every purchase is made: pay, then grant. Make sure beforehand that there is something to grant.
/// Placements and the changes that they name stay together, with nothing awaited in between.
/// </summary>
public sealed class OfferPayment(
    IAdsService adsService,
    CurrencyService currencyService,
    CurrencyPlacements currencyPlacements,
    RewardCollectorService rewardCollectorService,
    ILogger<OfferPayment> logger)
{
    /// <returns>Whether the player has seen it to its end; else nothing is paid.</returns>
    public async Task<bool> PayByAdvertisementAsync(string placement, string offerId)
    {
        var result = await adsService.ShowRewardedVideoAsync(placement);
        if (!result.Success)
            logger.LogError($"Failed to show rewarded video for offer '{offerId}' reason '{result.Error}'");
        return result.Success;
    }

    /// <param name="what">Ends the message for who has too little.</param>
    public void PayInCurrency(IPrice price, string offerId, string what = "to purchase offer")
    {
        if (!currencyService.HasEnough(price))
            throw new InvalidOperationException($"Not enough '{price}' {what} '{offerId}'");
        currencyPlacements.RegisterPlacement(offerId);
        currencyService.Deduct(price);
    }

    /// <summary>Grants all products and gives what has become of them.</summary>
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
