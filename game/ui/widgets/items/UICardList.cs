namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>
/// The cards of one container. They are taken from their pool when it is filled, and returned when it is cleared.
/// </summary>
internal sealed class UICardList<TCard, TData>(
    UIInventoryItemCardsContainer<TCard, TData> container, ScenePool<TCard> pool, Action<TCard> attach, Action<TCard> detach)
    where TCard : UICard<TData>
    where TData : IIdentifiable<string>
{
    /// <summary>An empty container is hidden.</summary>
    public void Fill(IEnumerable<TData> cards)
    {
        Clear();
        var isEmpty = true;
        foreach (var data in cards)
        {
            var card = pool.Get();
            card.Data = data;
            attach(card);
            container.Add(card);
            isEmpty = false;
        }

        container.SceneObject.Active = !isEmpty;
    }

    public void Clear()
    {
        // Starting with the last one, so that no card has to move.
        foreach (var card in container.Reverse())
        {
            detach(card);
            container.Remove(card);
            pool.Release(card);
        }
    }
}
