/*
 * Keeps cards in a dictionary by their data's id and in the scene under one parent, both in the
 * order of adding. A card's id must stay the same while it is inside, because removal looks it up
 * by the id it has then.
 */
using System.Collections;

namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>Arranges cards and finds them by their data.</summary>
public abstract class UIInventoryItemCardsContainer<TCard, TData> : SceneComponent, IEnumerable<TCard>
    where TCard : UICard<TData>
    where TData : IIdentifiable<string>
{
    [Authored] private UiRect _itemsParent = null!;

    /// <summary>In the order in which they are seen.</summary>
    private readonly OrderedDictionary<string, TCard> _cards = [];

    /// <summary>
    /// Throws if no card has this id.
    /// </summary>
    public TCard Get(string id) => _cards[id];

    public void Add(TCard card)
    {
        // Comes first, because a duplicate id throws here, before the card has been moved in the
        // scene.
        _cards.Add(card.Data.Id, card);
        card.SceneObject.SetParent(_itemsParent.SceneObject, keepWorld: false);
        card.Transform.ToLastSibling();
    }

    public void Remove(TCard card)
    {
        // A card whose id isn't known here keeps its parent.
        if (_cards.Remove(card.Data.Id))
            card.SceneObject.SetParent(null, keepWorld: false);
    }

    public IEnumerator<TCard> GetEnumerator() => _cards.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
