namespace Vortane.Core.Network.Server;

/// <summary>What one hero has collected. Its player may leave and come back, and the new client knows nothing of it.</summary>
internal sealed class CollectedLoot
{
    private readonly List<LootItemData> _items = [];
    private int _grantedCount;

    /// <param name="isGranted">The player is there and gets it now.</param>
    public void Add(LootItemData item, bool isGranted)
    {
        _items.Add(item);
        if (isGranted)
            _grantedCount = _items.Count;
    }

    public void SendTo(Peer player)
    {
        player.Send(new CollectedLootDto([.. _items], _grantedCount));
        _grantedCount = _items.Count;
    }
}
