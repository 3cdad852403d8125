namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Grants the player what he has collected: when it has reached him, or when it goes before that, with the battle for
/// example. Each piece counts once.
/// </summary>
public sealed class LootCollectionObserver(
    LootItemCollection lootItemCollection, RewardCollectorService rewardCollectorService, CurrencyPlacements currencyPlacements, ILogger<LootCollectionObserver> logger)
    : CollectionObserver<Loot>
{
    /// <summary>
    /// A server may be anybody's machine, and with thousands of heroes and items a game hardly starts any more. Not even the
    /// luckiest gets so many from the longest battle.
    /// </summary>
    private const int MostThings = 50;

    private readonly HashSet<Loot> _waiting = [];
    private int _things;

    protected override void OnAdded(Loot loot)
    {
        if (_waiting.Add(loot))
            loot.Collected += Grant;
    }

    protected override void OnRemoved(Loot loot)
    {
        if (_waiting.Contains(loot))
            Grant(loot);
        if (_waiting.Remove(loot))
            loot.Collected -= Grant;
    }

    private void Grant(Loot loot)
    {
        if (loot.State.CollectorNetId == 0 || loot.State.CollectorNetId != LocalPlayerProvider.LocalPlayer?.NetId || !_waiting.Remove(loot))
            return;
        loot.Collected -= Grant;
        var item = loot.State.Data;
        if (!item.IsValid)
            return;
        var isThing = item.Kind != EntityKind.Currency;
        if (isThing && item.Count > MostThings - _things)
        {
            logger.LogWarning($"The server grants {item.Count} x {item.Id}. No battle brings so much, so it is left out.");
            return;
        }

        if (isThing)
            _things += item.Count;
        else
            currencyPlacements.RegisterPlacement(CurrencyPlacements.MISSION);
        try
        {
            rewardCollectorService.Collect(item, item.Count);
        }
        catch (Exception failure)
        {
            // The server names what this game doesn't know.
            logger.LogException(failure, LogLevel.Error);
            return;
        }

        lootItemCollection.Add(item);
    }
}
