/*
 * Builds the cases from config and stored data, sells single draws, and watches each frame for
 * free draws that become due. The stored timestamp and draw count are the source; Derive turns
 * them into the free draw and the guarantee that readers see. Initialize must run first, as it
 * sets the config and starts the watch.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Sells draws from cases: free at intervals, for keys, or for their price.</summary>
public sealed class CaseOffersService(
    CaseOffersSectionModel model, ITimeService timeService, CurrencyService currencyService, RewardPickerService rewardPickerService, OfferPayment payment) : IDisposable
{
    private CaseOffersSectionConfig _config = null!;
    private CancellationTokenSource? _watching;

    /// <summary>Raised when a free draw becomes available while the game runs.</summary>
    public event Action<ICaseOfferModel>? FreeDrawActivated;

    /// <summary>Raised when a draw was paid for, but not for free draws.</summary>
    public event Action<ICaseOfferModel>? Purchased;

    public void Initialize(CaseOffersSectionConfig config, CaseOffersSectionEntity? entity)
    {
        _config = config;
        // Follows the config: a case without stored data starts fresh, and stored data without a
        // case is ignored.
        model.Offers = [.. config.Offers.Select(offer => Create(offer, entity?.Offers?.FirstOrDefault(saved => saved.Id == offer.Id)))];
        // Ends the watch of an earlier call, so that two loops never run over the same model.
        Dispose();
        _watching = new CancellationTokenSource();
        WatchFreeDrawsAsync(_watching.Token).Forget();
    }

    public ICaseOffersSectionModel GetOffers() => model;

    public CaseOfferConfig GetOfferConfig(string offerId) => _config.Offers.First(offer => offer.Id == offerId);

    /// <summary>Whether the next draw would take keys.</summary>
    public bool IsOfferKeysPrice(ICaseOfferModel offer) => currencyService.HasEnough(offer.KeysPrice);

    /// <summary>
    /// Leaves free draws out of account; Purchase checks for them itself.
    /// </summary>
    public IPrice GetOfferPrice(ICaseOfferModel offer) => IsOfferKeysPrice(offer) ? offer.KeysPrice : offer.Price;

    /// <summary>The number of draws for one press. Each of them is a separate purchase.</summary>
    public int GetOfferMultiDrawsCount(ICaseOfferModel offer) =>
        currencyService.HasEnough(offer.KeysPrice.CurrencyId, offer.MultiDrawsKeysPriceCount) ? offer.MultiDrawsWithKeysCount : 1;

    /// <summary>One draw.</summary>
    /// <returns>What was granted.</returns>
    public EntityQuantity<IRewardable> Purchase(string offerId)
    {
        var offer = model.GetOffer(offerId);
        // Read once at the start, because Derive replaces the free draw before the last check
        // below. A free draw goes before keys and price.
        var isFree = offer.FreeDraw is { IsActive: true };
        var price = GetOfferPrice(offer);
        if (!isFree && !currencyService.HasEnough(price))
            throw new InvalidOperationException($"Not enough '{price}' to purchase '{offerId}'");
        // Picked before paying, so a case with nothing to give throws without taking any currency.
        var reward = Pick(offer);
        if (!isFree)
            payment.PayInCurrency(price, offerId, "to purchase");
        var granted = payment.Grant(CurrencyPlacements.SHOP_PURCHASE, reward)[0];
        // The cooldown runs from the use, not from when the draw became due, so free draws do not
        // pile up: three days away with a cooldown of one day still give one.
        if (isFree)
            offer.FreeDrawUseTimestamp = timeService.UtcNow;
        offer.TotalDrawsCount++;
        // Needed after both changes above, or the same free draw would stay active and the
        // guarantee would not count down.
        Derive(offer);
        model.IsDirty = true;
        if (!isFree)
            Purchased.Raise(offer);
        return granted;
    }

    public void Dispose() => Cancellation.End(ref _watching);

    /// <summary>
    /// With this value the cooldown ended long ago, so the first draw of a new player is free at
    /// once.
    /// </summary>
    private static DateTime GetInitialFreeDrawUseTime() => DateTime.MinValue;

    /// <summary>
    /// With 10 attempts: 0 draws give 10, 9 draws give 1, so the tenth is guaranteed, and 10 draws
    /// give 10 again.
    /// </summary>
    private static int GetRarityGuaranteeRemainAttempts(int totalDrawsCount, int attempts) => attempts - totalDrawsCount % attempts;

    /// <summary>
    /// Attempts below 1 count as 1, which avoids a division by zero and makes each draw a
    /// guaranteed one.
    /// </summary>
    private static RarityGuaranteeData? CreateRarityGuarantee(CaseOfferConfig config, int totalDrawsCount) => config.EnableRarityGuarantee
        ? new(config.RarityGuarantee.Rarity, GetRarityGuaranteeRemainAttempts(totalDrawsCount, Math.Max(config.RarityGuarantee.Attempts, 1)))
        : null;

    private CaseOfferModel Create(CaseOfferConfig config, CaseOfferEntity? entity)
    {
        var offer = new CaseOfferModel(config) { FreeDrawUseTimestamp = entity?.FreeDrawUseTimestamp ?? GetInitialFreeDrawUseTime(), TotalDrawsCount = entity?.TotalDrawsCount ?? 0 };
        Derive(offer);
        return offer;
    }

    /// <summary>
    /// Brings the values shown to the player in line with the stored ones.
    /// </summary>
    private void Derive(CaseOfferModel offer)
    {
        offer.FreeDraw = CreateFreeDraw(offer);
        offer.RarityGuarantee = CreateRarityGuarantee(offer.Config, offer.TotalDrawsCount);
    }

    private FreeDrawData? CreateFreeDraw(CaseOfferModel offer)
    {
        if (!offer.Config.EnableFreeDraw)
            return null;
        // A stored time ahead of the clock, as after the clock was set back, is replaced by the
        // present time and marked for saving. Otherwise the player might wait far longer than one
        // cooldown.
        var used = timeService.NotAhead(offer.FreeDrawUseTimestamp, now => (offer.FreeDrawUseTimestamp, model.IsDirty) = (now, true));
        var activation = used + offer.Config.FreeDrawCooldown;
        return new FreeDrawData(activation <= timeService.UtcNow, activation);
    }

    private EntityQuantity<IRewardable> Pick(CaseOfferModel offer)
    {
        // One remaining attempt means that this draw is the guaranteed one. Without a reward of
        // its own, the guarantee falls back to the normal reward.
        var source = offer.RarityGuarantee is { RemainAttempts: 1 } ? offer.Config.RarityGuarantee.Reward : null;
        return rewardPickerService.Pick(source ?? offer.Config.Reward).FirstOrDefault()
            ?? throw new InvalidOperationException($"Case '{offer.Id}' has nothing to give. Look at its reward.");
    }

    /// <summary>
    /// Checks once right away and then each frame, until Dispose cancels the token.
    /// </summary>
    private async Task WatchFreeDrawsAsync(CancellationToken token)
    {
        do
        {
            foreach (var offer in model.Offers)
                TryActivateFreeDraw(offer);
        }
        while (!token.IsCancellationRequested && !await Wait.NextFrame(token).OrCancelled());
    }

    private void TryActivateFreeDraw(CaseOfferModel offer)
    {
        var now = timeService.UtcNow;
        // No free draw is due, and no stored time has to be corrected.
        if (offer.FreeDraw is not { IsActive: false } waiting || waiting.ActivationTime > now && offer.FreeDrawUseTimestamp <= now)
            return;
        // After a mere correction of the time the draw is still not active, so the check below
        // returns without raising the event. Active draws are skipped above, so each activation is
        // raised once.
        offer.FreeDraw = CreateFreeDraw(offer);
        if (offer.FreeDraw is not { IsActive: true })
            return;
        model.IsDirty = true;
        FreeDrawActivated.Raise(offer);
    }
}
