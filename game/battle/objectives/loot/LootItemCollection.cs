namespace Vortane.Core;

/// <summary>What the player at this machine has collected in this battle, in order.</summary>
public sealed class LootItemCollection
{
    private readonly List<LootItemData> _items = [];

    public IEnumerable<LootItemData> Items => _items;

    public void Add(LootItemData item) => _items.Add(item);
}
