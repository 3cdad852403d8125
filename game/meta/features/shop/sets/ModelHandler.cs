/*
 * Runs one group of sets: it builds the offers, sells them for advertisements and refills their
 * purchases each period. Initialize has to come before PurchaseAsync, since it fills the model in
 * which offers are looked up. The model is passed in, so its owner can share the same state with
 * the code that saves it.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Runs one of the two subsections of the sets.</summary>
public sealed class ModelHandler(SetOffersSubsectionModel model, ITimeService timeService, IAdsService adsService, OfferPayment payment) : IDisposable
{
    private const string AdPlacement = "PurchaseOffer";

    private readonly RefreshSchedule _schedule = new(model, timeService);

    public event Action? Updated;

    public SetOffersSubsectionModel Model => model;

    public void Initialize(SetOffersSubsectionConfig config, SetOffersSubsectionEntity? entity)
    {
        _schedule.Begin(config.UpdateInterval, entity?.UpdateTimestamp);
        // Saved entries are matched by Id: a set that is new in the config starts with its full
        // limit, and a saved one that has left the config is dropped.
        model.Offers = [.. config.Offers.Select(offer => new SetOfferModel(offer, entity?.Offers?.FirstOrDefault(saved => saved.Id == offer.Id)))];
        _schedule.Follow(Renew, () => Updated.Raise());
    }

    public async Task<PurchaseResult> PurchaseAsync(string offerId)
    {
        var offer = model.GetOffer(offerId);
        if (offer.PurchaseLeft == 0)
            throw new InvalidOperationException($"Offer {offerId} purchased max number of times");
        if (offer.PurchaseMethod != PurchaseMethod.Advertising)
            throw new InvalidOperationException($"Set '{offerId}' has no price, so only an advertisement can pay it. Set its purchaseMethod to Advertising.");
        // Without an error message: the player has closed the advertisement early.
        if (!(await adsService.ShowRewardedVideoAsync(AdPlacement)).Success)
            return PurchaseResult.FromError(PurchaseError.Advertising);
        // Counted only after a successful advertisement, so closing it early leaves 3 purchases at
        // 3.
        offer.PurchaseLeft--;
        model.IsDirty = true;
        return PurchaseResult.FromSuccess(payment.Grant(CurrencyPlacements.SHOP_RV, offer.Products));
    }

    public void Dispose() => _schedule.Dispose();

    private void Renew()
    {
        // Unused purchases don't carry over: with a limit of 3 and 1 left, the new count is 3, not
        // 4.
        foreach (var offer in model.Offers)
            offer.PurchaseLeft = offer.PurchaseLimit;
    }
}
