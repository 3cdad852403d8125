/*
 * Restores the slots from stored data, draws products for new ones, and replaces them all when the
 * schedule says so. Each slot remembers what it has shown and draws from the rest, starting over
 * when nothing is left. Initialize must run first, because draws look up slots in the config it
 * sets. Changes mark the model dirty, and the sync service saves them.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>
/// Sells a few products that change daily, each once. A slot draws no product again before it has drawn all of them.
/// </summary>
public sealed class DailyOffersService(
    DailyOffersSectionModel model, ITimeService timeService, OfferPayment payment, ILogger<DailyOffersService> logger) : IDisposable
{
    private readonly RefreshSchedule _schedule = new(model, timeService);

    /// <summary>
    /// A random source of its own: the shop is opened before every battle, and must not change the random numbers that
    /// a seed gives there.
    /// </summary>
    private readonly RandomSource _random = new((int)timeService.UtcNow.Ticks);

    private DailyOffersSectionConfig _config = null!;

    /// <summary>Raised when all offers were replaced.</summary>
    public event Action? Updated;

    public event Action<IDailyOfferModel>? Purchased;

    public void Initialize(DailyOffersSectionConfig config, DailyOffersSectionEntity? entity)
    {
        // Set first, because Restore and Renew look up their slots here.
        _config = config;
        // Must come before IsDue is read, as it gives the schedule the interval and the stored
        // time, which is null for a new player.
        _schedule.Begin(config.UpdateInterval, entity?.UpdateTimestamp);
        // Only a record that was edited by hand lists an offer twice.
        var saved = (entity?.Offers ?? []).DistinctBy(offer => offer.Id).ToArray();
        // Read once, so that each slot is restored by the same answer.
        var isOver = _schedule.IsDue;
        var added = config.Offers.Where(offer => !Array.Exists(saved, kept => kept.Id == offer.Id));
        // Slots that could not be restored or created are null, and OfType drops them.
        model.Offers = [.. saved.Select(kept => Restore(kept, isOver)).Concat(added.Select(Create)).OfType<DailyOfferModel>()];
        // New draws have to be saved even if nothing is bought, or a restart could draw other
        // products.
        model.IsDirty = true;
        // After a night without the game, this draws once more: what was drawn above counts as drawn, but is never shown.
        _schedule.Follow(Renew, () => Updated.Raise());
    }

    public IDailyOffersSectionModel GetOffers() => model;

    /// <returns>What was granted.</returns>
    public IReadOnlyList<EntityQuantity<IRewardable>> Purchase(string offerId)
    {
        var offer = model.GetOffer(offerId);
        if (offer.IsPurchased)
            throw new InvalidOperationException($"Offer {offerId} already purchased");
        // Paid first, then granted and marked, so an exception while paying leaves the offer open.
        // It stays purchased until its product changes.
        payment.PayInCurrency(offer.Price, offerId);
        var granted = payment.Grant(CurrencyPlacements.SHOP_PURCHASE, offer.Product);
        offer.IsPurchased = true;
        model.IsDirty = true;
        Purchased.Raise(offer);
        return granted;
    }

    /// <summary>For developers, like the following two methods.</summary>
    public void ForceUpdateModel() => _schedule.Refresh();

    /// <summary>
    /// Replaces one product outside the schedule, so the update time stays as it is and Updated is
    /// not raised.
    /// </summary>
    public void ForceUpdateOffer(string offerId)
    {
        TryUpdateOffer(model.GetOffer(offerId));
        model.IsDirty = true;
    }

    /// <summary>
    /// Changes the flag alone: nothing is paid or granted, and Purchased is not raised.
    /// </summary>
    public void ForceSetPurchased(string offerId, bool purchased)
    {
        model.GetOffer(offerId).IsPurchased = purchased;
        model.IsDirty = true;
    }

    public void Dispose() => _schedule.Dispose();

    private bool TryRandomizeOfferProduct(DailyOfferConfig config, HashSet<string> previousProducts, [NotNullWhen(true)] out OfferProductConfig? product)
    {
        // With products A, B and C of which A was shown, the draw is between B and C. When none is
        // left, the result is false and the product null.
        var candidates = Array.FindAll(config.Products, candidate => !previousProducts.Contains(candidate.Id));
        product = candidates.Length > 0 ? candidates[_random.Range(0, candidates.Length)] : null;
        return product is not null;
    }

    /// <summary>
    /// Keeps the stored product while its period lasts and it is still configured; otherwise draws
    /// another, which is not purchased. Null means that the slot is dropped.
    /// </summary>
    private DailyOfferModel? Restore(DailyOfferEntity entity, bool isOver)
    {
        var id = entity.Id;
        // The slot was removed from the config. As only slots in the model are saved, its stored
        // data goes with the next save.
        if (FindConfig(id) is not { } config)
        {
            logger.LogWarning($"Offer '{id}' presented in save but configuration not found.");
            logger.LogWarning($"Offer '{id}' will be skipped");
            return null;
        }

        var previous = new HashSet<string>(entity.PreviousProducts ?? []);
        // Null when the product was removed from the slot, which leads to a new draw even within
        // the period.
        var shown = Array.Find(config.Products, product => product.Id == entity.Product);
        if (shown is not null && !isOver)
            return new DailyOfferModel(id, shown) { PreviousProducts = previous, IsPurchased = entity.Purchased };
        // The product shown last joins the earlier ones before the draw: with A earlier and B
        // shown, only C is left of A, B and C.
        if (shown is not null)
            previous.Add(shown.Id);
        if (TryRandomizeAnew(config, previous, out var product))
            return new DailyOfferModel(id, product) { PreviousProducts = previous };
        logger.LogError($"Failed to create offer from entity '{id}");
        return null;
    }

    /// <summary>
    /// Draws the first product of a new slot. It is not yet among the previous ones; it joins them
    /// when it is replaced.
    /// </summary>
    private DailyOfferModel? Create(DailyOfferConfig config)
    {
        if (TryRandomizeOfferProduct(config, [], out var product))
            return new DailyOfferModel(config.Id, product);
        LogEmpty(config);
        logger.LogError($"Failed to create offer from config '{config.Id}");
        return null;
    }

    /// <summary>
    /// Called by the schedule to replace the product of each slot.
    /// </summary>
    private void Renew() => model.Offers.ForEach(TryUpdateOffer);

    private void TryUpdateOffer(DailyOfferModel offer)
    {
        // Added before the draw, so that the product is not followed by itself while others are
        // left. Candidates are compared by their own Id, so it has to match that of the entity.
        offer.PreviousProducts.Add(offer.Product.Entity.Id);
        if (FindConfig(offer.Id) is { } config && TryRandomizeAnew(config, offer.PreviousProducts, out var product))
        {
            offer.Change(product);
            return;
        }

        // The offer stays in the section with its old product and purchased state.
        logger.LogError($"Failed to update offer '{offer.Id}'");
        logger.LogError($"Offer '{offer.Id}' will be skipped");
    }

    /// <summary>Starts over when all other products have been shown.</summary>
    private bool TryRandomizeAnew(DailyOfferConfig config, HashSet<string> previousProducts, [NotNullWhen(true)] out OfferProductConfig? product)
    {
        if (TryRandomizeOfferProduct(config, previousProducts, out product))
            return true;
        logger.LogInfo($"Failed to randomize product for offer '{config.Id} with previous products '{string.Join(", ", previousProducts)}'");
        logger.LogInfo("Previous products will be cleared");
        // Empties the set of the caller, which the offer goes on using, so the new round is
        // remembered. The product shown last is a candidate again and may come up twice in a row.
        previousProducts.Clear();
        if (TryRandomizeOfferProduct(config, previousProducts, out product))
            return true;
        // Even with an empty set nothing was found, so the slot has no products at all.
        LogEmpty(config);
        return false;
    }

    private void LogEmpty(DailyOfferConfig config)
    {
        logger.LogError($"Failed to randomize product for offer '{config.Id}' without previous products");
        logger.LogError($"Check offer '{config.Id}' configuration");
    }

    /// <summary>
    /// Null when no slot in the config has this id.
    /// </summary>
    private DailyOfferConfig? FindConfig(string id) => Array.Find(_config.Offers, offer => offer.Id == id);
}
