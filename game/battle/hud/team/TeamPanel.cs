/*
 * Keeps one card per network identifier, taken from the local or the remote pool.
 * UpdateTeammatePanelDiscrete is the only way in for a card; the other methods leave an unknown
 * unit alone. RemoveTeammatePanel takes the card out of the collection and gives it back.
 */
namespace Vortane.Core.UI.Hud;

/// <inheritdoc cref="ITeamPanel"/>
public sealed class TeamPanel : SceneComponent, ITeamPanel
{
    private readonly ScorePanelItemSortedCollection _sortedCollection = new();

    /// <summary>The local player's card looks different.</summary>
    [Authored] private ScorePanelItemPool _localItemPool = null!;

    [Authored] private ScorePanelItemPool _remoteItemPool = null!;

    public void UpdateTeammatePanelAnimated(uint netId, string userName, int score, bool isLocalPlayer)
    {
        if (!_sortedCollection.TryGetItem(netId, out var card))
            return;
        card.UpdateDataAnimated(userName, score);
        // The card is already stored under this identifier, so this returns at once and the order
        // stays as it is.
        _sortedCollection.UpdateItem(netId, card);
    }

    public void UpdateTeammatePanelDiscrete(UnitNetwork unit)
    {
        if (!_sortedCollection.TryGetItem(unit.NetId, out var card))
        {
            card = PoolOf(unit.IsLocalPlayer).Get();
            // Init must precede UpdateItem, which reads IsLocalPlayer to choose the card's place.
            card.Init(unit);
        }

        card.UpdateDataDiscrete(unit.UnitNetworkState.PlayerName, unit.UnitNetworkState.Exp);
        _sortedCollection.UpdateItem(unit.NetId, card);
    }

    public void RemoveTeammatePanel(NetObject identity)
    {
        if (!_sortedCollection.TryGetItem(identity.NetId, out var card))
            return;
        _sortedCollection.RemoveItem(identity.NetId);
        // At the end of a battle the interface may have been destroyed first.
        if (card.Exists())
            PoolOf(card.IsLocalPlayer).Release(card);
    }

    public void UpdateTeammatePanelEmotion(UnitNetwork unit, UnitEmotionConfig? emotionConfig)
    {
        if (!_sortedCollection.TryGetItem(unit.NetId, out var card) || !card.Exists())
            return;
        if (emotionConfig is null)
            card.ClearEmotion();
        else
            card.SetEmotion(emotionConfig);
    }

    /// <summary>
    /// Get and Release must agree on the pool. They do because Init copies the unit's IsLocalPlayer
    /// to the card, and Detach leaves it there.
    /// </summary>
    private ScorePanelItemPool PoolOf(bool isLocalPlayer) => isLocalPlayer ? _localItemPool : _remoteItemPool;
}
