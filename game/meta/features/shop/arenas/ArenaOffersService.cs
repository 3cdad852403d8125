/*
 * Turns the configured arena offers into models and grants each of them once. Whether an offer is
 * available follows from the campaign, at the start and after each completed mission, while
 * purchases come from the stored ids. A purchase marks the model dirty for the sync service.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Gives a gift for each mission that the player has reached, once.</summary>
public sealed class ArenaOffersService(ArenaOffersSectionModel model, CampaignService campaignService, OfferPayment payment) : IDisposable
{
    public void Initialize(ArenaOffersSectionConfig config, ArenaOffersSectionEntity? entity)
    {
        // Must come before the offers are built, because Create looks up purchases in this set. No
        // stored data gives an empty set.
        model.PurchasedOffers = [.. entity?.PurchasedOffers ?? []];
        model.Offers = [.. config.Offers.Select(Create).OfType<ArenaOfferModel>()];
        // Removes an earlier subscription, so that a second call does not handle each mission
        // twice.
        Dispose();
        campaignService.MissionCompleted += OnMissionCompleted;
    }

    public IArenaOffersSectionModel GetOffers() => model;

    public Task<PurchaseResult> PurchaseAsync(string offerId)
    {
        // Both checks throw directly from the call, not through the returned task, as the method
        // is not async.
        var offer = model.GetOffer(offerId);
        if (!offer.IsAvailable)
            throw new InvalidOperationException($"Offer {offerId} is not available before its mission is reached");
        if (offer.IsPurchased)
            throw new InvalidOperationException($"Offer {offerId} already purchased");
        // Granted before it is marked, so an offer whose grant throws can still be taken.
        var granted = payment.Grant(CurrencyPlacements.SHOP_PURCHASE, offer.Products);
        offer.IsPurchased = true;
        model.PurchasedOffers.Add(offerId);
        model.IsDirty = true;
        return Task.FromResult(PurchaseResult.FromSuccess(granted));
    }

    public void Dispose() => campaignService.MissionCompleted -= OnMissionCompleted;

    private ArenaOfferModel? Create(ArenaOfferConfig config)
    {
        // An offer whose mission is not in the campaign gives null and is left out of the section.
        var mission = campaignService.GetProgress().Missions.FirstOrDefault(mission => mission.Config.Id == config.Mission.Id);
        return mission is null ? null : new ArenaOfferModel(config, mission.Index) { IsAvailable = mission.IsAvailable, IsPurchased = model.PurchasedOffers.Contains(config.Id) };
    }

    private void OnMissionCompleted(ICampaignMissionProgressModel mission)
    {
        // Completing mission 2 opens the offers with index 3. After the last mission there is no
        // next one, and nothing changes.
        var next = campaignService.GetProgress().Missions.ElementAtOrDefault(mission.Index + 1);
        if (next is not { IsAvailable: true })
            return;
        foreach (var offer in model.Offers.Where(offer => offer.ArenaIndex == next.Index))
            offer.IsAvailable = true;
    }
}
