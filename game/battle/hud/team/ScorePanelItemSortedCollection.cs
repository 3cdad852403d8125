namespace Vortane.Core.UI.Hud.Score;

/// <summary>
/// The cards of the team, by the network identifier of their unit. The local player's is first, the others are in the
/// order in which they came, so each card stays in its place during the whole battle.
/// </summary>
public sealed class ScorePanelItemSortedCollection
{
    private readonly Dictionary<uint, TeammatePanel> _items = [];
    private readonly List<TeammatePanel> _sortedItems = [];

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<TeammatePanel> Items => _sortedItems;

    public TeammatePanel this[uint netId]
    {
        get => _items[netId];
        set => UpdateItem(netId, value);
    }

    public bool TryGetItem(uint netId, [NotNullWhen(true)] out TeammatePanel? card) => _items.TryGetValue(netId, out card);

    public void UpdateItem(uint netId, TeammatePanel card)
    {
        if (_items.TryGetValue(netId, out var present) && present == card)
            return;
        RemoveItem(netId);
        _items.Add(netId, card);
        _sortedItems.Insert(card.IsLocalPlayer ? 0 : _sortedItems.Count, card);
        for (var i = 0; i < _sortedItems.Count; i++)
            _sortedItems[i].Transform.SiblingIndex = i;
    }

    public void RemoveItem(uint netId)
    {
        if (_items.Remove(netId, out var card))
            _sortedItems.Remove(card);
    }
}
