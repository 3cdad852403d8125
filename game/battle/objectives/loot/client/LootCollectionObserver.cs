namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Grants the player what he has collected: when it has reached him, or when it goes before that, with the battle for
/// example. Each piece counts once.
/// </summary>
public sealed class LootCollectionObserver(
    LootItemCollection lootItemCollection, RewardCollectorService rewardCollectorService, CurrencyPlacements currencyPlacements, ILogger<LootCollectionObserver> logger)
    : ObjectObserver<IReadOnlyObjectCollection<uint, Loot>>
{
    private readonly HashSet<Loot> _waiting = [];

    protected override void Subscribe(IReadOnlyObjectCollection<uint, Loot> loots)
    {
        Subscriptions.Add(SubscribeLoot, on => loots.Added += on, off => loots.Added -= off);
        Subscriptions.Add(UnsubscribeLoot, on => loots.Removed += on, off => loots.Removed -= off);
        foreach (var loot in loots)
            SubscribeLoot(loot);
    }

    protected override void Unsubscribe(IReadOnlyObjectCollection<uint, Loot> loots)
    {
        foreach (var loot in _waiting.ToArray())
            UnsubscribeLoot(loot);
    }

    private void SubscribeLoot(Loot loot)
    {
        if (_waiting.Add(loot))
            loot.Collected += Grant;
    }

    private void UnsubscribeLoot(Loot loot)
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
