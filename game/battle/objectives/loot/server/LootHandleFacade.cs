namespace Vortane.Core.Network.Server;

/// <summary>
/// Drops the loot of dead units: each player's own, drawn separately. It remembers what each hero has collected, for
/// players who come back.
/// </summary>
public sealed class LootHandleFacade(
    LootFactory lootFactory, RewardPickerService rewardPickerService, PlayerCollectionDecorator players, ObjectCollectionRepository<Loot> lootCollections) : IDisposable
{
    private readonly HashSet<Loot> _loots = [];

    /// <summary>By the network identifier of the hero.</summary>
    private readonly Dictionary<uint, CollectedLoot> _collected = [];

    private readonly NetServer _server = World.Current.Network.Server;

    public void CreateLootForDeadUnit(UnitNetwork deadUnit)
    {
        foreach (var player in players.Values.ToArray())
            CreateLoots(deadUnit, player);
    }

    public void CreateLoots(ILootSource lootSource, ILootCollector targetCollector)
    {
        if (lootSource.Rewards is not { } source)
            return;
        var center = lootSource.Transform.Position with { Y = 0 };
        var circle = new Circle(center.CutY(), lootSource.SpawnRadius);
        var rewards = rewardPickerService.Pick(source).ToArray();
        for (var i = 0; i < rewards.Length; i++)
        {
            var position = rewards.Length == 1 ? center : circle.CalcPointOnSegment(i, rewards.Length).InsertY(0);
            SetUp(lootFactory.Create(rewards[i], lootSource, targetCollector, position));
        }
    }

    /// <summary>
    /// Tells a player who joins what the hero has collected. If the player comes back, call it before the client gets the
    /// battle's objects.
    /// </summary>
    public void SendCollected(Peer player, NetObject hero)
    {
        // It is in the message, and a client that still saw it would grant it a second time.
        foreach (var loot in _loots.Where(loot => loot.State.CollectorNetId == hero.NetId).ToArray())
            loot.Destroy();
        player.Send(CollectedBy(hero.NetId).ToDto());
    }

    public void Dispose()
    {
        foreach (var loot in _loots.ToArray())
            loot.Destroy();
    }

    private void SetUp(Loot loot)
    {
        loot.Collected += OnCollected;
        loot.ReadyForRelease += OnReadyForRelease;
        _loots.Add(loot);
        _server.Spawn(loot.Identity);
        lootCollections.Get<uint>().Add(loot.Identity.NetId, loot);
    }

    private void OnCollected(Loot loot)
    {
        lootCollections.Get<uint>().Remove(loot.Identity.NetId);
        CollectedBy(loot.State.CollectorNetId).Add(loot.State.Data);
    }

    private CollectedLoot CollectedBy(uint hero)
    {
        if (!_collected.TryGetValue(hero, out var collected))
            _collected.Add(hero, collected = new CollectedLoot());
        return collected;
    }

    private void OnReadyForRelease(IAutoReleased released)
    {
        if (released is not Loot loot)
            return;
        loot.Collected -= OnCollected;
        loot.ReadyForRelease -= OnReadyForRelease;
        _loots.Remove(loot);
        lootCollections.Get<uint>().Remove(loot.Identity.NetId);
        // No pool waits for it.
        _server.Destroy(loot.Identity);
    }
}
