namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Grants the player what he has collected: when it has reached him, or when it goes before that, with the battle for
/// example. Each piece counts once.
/// </summary>
/// <remarks>The server is another player's machine, perhaps: whatever it says, nobody is buried in things.</remarks>
public sealed class LootCollectionObserver(
    LootItemCollection lootItemCollection, RewardCollectorService rewardCollectorService, CurrencyPlacements currencyPlacements, ILogger<LootCollectionObserver> logger)
    : CollectionObserver<Loot>
{
    /// <summary>So many things, currencies apart, may one battle bring. The longest brings a quarter of them.</summary>
    private const int MostThings = 100;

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
        if (item.Kind == EntityKind.Currency)
        {
            currencyPlacements.RegisterPlacement(CurrencyPlacements.MISSION);
        }
        else if (item.Count > MostThings - _things)
        {
            logger.LogWarning($"The server grants {item.Count} x {item.Id}. That is more than a battle brings, so it is left out.");
            return;
        }
        else
        {
            _things += item.Count;
        }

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
