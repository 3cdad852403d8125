namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>The cards that the local player's hero has taken.</summary>
public sealed class UIUsedBattleCardsView : SceneComponent
{
    [Authored] private UIBattleCard _battleCardTemplate = null!;
    [Authored] private Transform _cardsContainer = null!;

    private readonly Dictionary<UsedCardData, UIBattleCard> _activeCardViews = [];

    private IdleViews<UIBattleCard> Views => field ??= new(_battleCardTemplate, _cardsContainer);

    /// <summary>Ignores a card that is shown already: a player who joins gets the event twice.</summary>
    public void AddCard(UsedCardData data)
    {
        if (_activeCardViews.ContainsKey(data))
            return;
        var view = Views.Take();
        view.Init(data);
        _activeCardViews.Add(data, view);
    }

    public void RemoveCard(UsedCardData data)
    {
        if (_activeCardViews.Remove(data, out var view))
            Views.Return(view);
    }

    public void ClearCards()
    {
        foreach (var view in _activeCardViews.Values)
            Views.Return(view);
        _activeCardViews.Clear();
    }
}
