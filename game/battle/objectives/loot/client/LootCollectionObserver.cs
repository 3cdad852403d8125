namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Grants the player the collected loot: when it has reached the hero, or when it disappears before that, with the
/// battle for example. Each piece is granted once.
/// </summary>
public sealed class LootCollectionObserver(
    LootItemCollection lootItemCollection, ReceivedLoot receivedLoot, RewardCollectorService rewardCollectorService,
    CurrencyPlacements currencyPlacements, ILogger<LootCollectionObserver> logger)
    : CollectionObserver<Loot>
{
    /// <summary>
    /// The limit for one battle, higher than the luckiest player gets. The server may be any player's machine, and with
    /// thousands of items a game could hardly start any more.
    /// </summary>
    private const int MostThings = 50;

    private readonly HashSet<Loot> _waiting = [];
    private readonly NetClient _client = World.Current.Network.Client;
    private int _things;

    /// <summary>Identifies the player's hero in the <see cref="ReceivedLoot"/>.</summary>
    private long _heroId;

    protected override void OnSet(IReadOnlyObjectCollection<uint, Loot> loots) => _client.Handle<CollectedLootDto>(OnJoined);

    protected override void OnRemove(IReadOnlyObjectCollection<uint, Loot> loots) => _client.Unhandle<CollectedLootDto>();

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
        receivedLoot[_heroId]++;
        Take(loot.State.Data, isGranted: false);
    }

    private void OnJoined(CollectedLootDto loot)
    {
        _heroId = loot.Id;
        var granted = receivedLoot[_heroId];
        receivedLoot[_heroId] = loot.Items.Length;
        for (var i = 0; i < loot.Items.Length; i++)
            Take(loot.Items[i], isGranted: i < granted);
    }

    /// <param name="isGranted">The player owns it already; it only belongs to the result.</param>
    private void Take(LootItemData item, bool isGranted)
    {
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
        if (isGranted || TryGrant(item))
            lootItemCollection.Add(item);
    }

    private bool TryGrant(LootItemData item)
    {
        if (item.Kind == EntityKind.Currency)
            currencyPlacements.RegisterPlacement(CurrencyPlacements.MISSION);
        try
        {
            rewardCollectorService.Collect(item, item.Count);
            return true;
        }
        catch (Exception failure)
        {
            // The server has sent an item that this game doesn't know.
            logger.LogException(failure, LogLevel.Error);
            return false;
        }
    }
}
