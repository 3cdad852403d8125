namespace Vortane.Core.Network.Server;

/// <summary>What one hero has collected. Its player may leave and come back, and the new client knows nothing of it.</summary>
internal sealed class CollectedLoot(Clock clock)
{
    private readonly List<LootItemData> _items = [];

    /// <summary>For each item that the player has got, from the first on: when it was sent.</summary>
    private readonly List<double> _grantedAt = [];

    /// <param name="isGranted">The player is there and gets it now.</param>
    public void Add(LootItemData item, bool isGranted)
    {
        _items.Add(item);
        if (isGranted)
            NoteGranted();
    }

    /// <summary>Called when the player has left, without what was sent in the last seconds.</summary>
    /// <param name="lostSeconds">How long before now the first messages were lost.</param>
    public void Leave(double lostSeconds) => _grantedAt.RemoveAll(time => time > clock.RealNow - lostSeconds);

    public void SendTo(Peer player)
    {
        player.Send(new CollectedLootDto([.. _items], _grantedAt.Count));
        NoteGranted();
    }

    private void NoteGranted()
    {
        while (_grantedAt.Count < _items.Count)
            _grantedAt.Add(clock.RealNow);
    }
}
