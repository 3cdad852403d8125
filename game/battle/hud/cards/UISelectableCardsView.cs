/*
 * Rebuilds the row of offered cards on each update: ClearCards gives the shown views back to two
 * pools, then UpdateCards takes one view per card and a divider before each card but the first.
 * The two stacks hold what is shown now. Being stacks, they return the last view first, so the
 * next Take gives card 0 its former view and the order in the container stays the same.
 */
namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>The cards of which the player may take one.</summary>
public sealed class UISelectableCardsView : SceneComponent
{
    [Authored] private UISelectableCardView _cardViewTemplate = null!;
    [Authored] private Transform _dividerTemplate = null!;
    [Authored] private Transform _cardsContainer = null!;

    /// <summary>The labels of the keys that select the cards, by index.</summary>
    [Authored] private List<string> _controlKeys = [];
    [Authored] private List<ButtonControlPath> _controlPaths = [];

    private readonly Stack<UISelectableCardView> _activeCardViews = [];
    private readonly Stack<Transform> _activeDividers = [];

    /// <summary>
    /// Made on first use, because an initializer can't read the authored fields.
    /// </summary>
    private IdleViews<UISelectableCardView> Views => field ??= new(_cardViewTemplate, _cardsContainer);

    private IdleViews<Transform> Dividers => field ??= new(_dividerTemplate, _cardsContainer);

    public void SetActive(bool isActive) => SceneObject.Active = isActive;

    public void UpdateCards(IReadOnlyList<AvailableCardData> selectableCards, IReadOnlyDictionary<CardConfig, UsedCardData> usedCards)
    {
        ClearCards();
        for (var i = 0; i < selectableCards.Count; i++)
        {
            var (config, level) = (selectableCards[i].Config, selectableCards[i].Level);
            // The level after taking the card: one held at level 2 shows 3, one not held yet shows
            // 1.
            var stackLevel = usedCards.TryGetValue(config, out var used) ? used.StackLevel + 1 : 1;
            if (i > 0)
                _activeDividers.Push(Dividers.Take());
            var view = Views.Take();
            // An index past the end of either list gives null here, which becomes an empty text.
            view.Init(config, stackLevel, _controlKeys.ElementAtOrDefault(i) ?? "", _controlPaths.ElementAtOrDefault(i).ControlPath ?? "", level);
            _activeCardViews.Push(view);
        }
    }

    public void ClearCards()
    {
        while (_activeCardViews.TryPop(out var view))
            Views.Return(view);
        while (_activeDividers.TryPop(out var divider))
            Dividers.Return(divider);
    }
}
