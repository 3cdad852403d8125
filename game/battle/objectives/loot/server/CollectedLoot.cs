namespace Vortane.Core.Network.Server;

/// <summary>What one hero has collected. Its player may leave and come back, and the new client knows nothing of it.</summary>
internal sealed class CollectedLoot
{
    private readonly long _id = Random.Shared.NextInt64();
    private readonly List<LootItemData> _items = [];

    public void Add(LootItemData item) => _items.Add(item);

    public CollectedLootDto ToDto() => new(_id, [.. _items]);
}
