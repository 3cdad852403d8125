namespace Vortane.Core.Features.Cards.Client;

/// <summary>Shows the cards of the local player's hero, and those on offer.</summary>
public sealed class LocalPlayerCardsObserver(UIBattleCardsPanel cardsPanel) : ObjectObserver<UnitNetwork>
{
    protected override void OnSet(UnitNetwork hero)
    {
        // A player who comes back finds the offer that was open when they left.
        ShowOffer(hero.UnitNetworkCards);
        // Cleared first: after a change of its config the same hero is set again, with the same cards.
        cardsPanel.UsedBattleCards.ClearCards();
        foreach (var card in hero.UnitNetworkCards.UsedCards.Values)
            OnStartUsingCard(card);
    }

    protected override void Subscribe(UnitNetwork hero)
    {
        var cards = hero.UnitNetworkCards;
        Subscriptions.Add<Action>(() => ShowOffer(cards), on => cards.SelectableCardsUpdated += on, off => cards.SelectableCardsUpdated -= off);
        Subscriptions.Add<Action<UsedCardData>>(OnStartUsingCard, on => cards.CardUsingStarted += on, off => cards.CardUsingStarted -= off);
        Subscriptions.Add<Action<UsedCardData>>(OnStopUsingCard, on => cards.CardUsingStopped += on, off => cards.CardUsingStopped -= off);
        Subscriptions.Add<Action>(OnRerolled, on => cards.Rerolled += on, off => cards.Rerolled -= off);
    }

    private void ShowOffer(UnitNetworkCards cards)
    {
        cardsPanel.SelectableCardsView.SetActive(cards.HasSelectableCards);
        cardsPanel.RerollPanel.Active = cards.CanRerollSelectableCards;
        if (cards.HasSelectableCards)
            cardsPanel.SelectableCardsView.UpdateCards(cards.SelectableCards, cards.UsedCards);
    }

    private void OnStartUsingCard(UsedCardData data) => cardsPanel.UsedBattleCards.AddCard(data);

    private void OnStopUsingCard(UsedCardData data) => cardsPanel.UsedBattleCards.RemoveCard(data);

    private void OnRerolled() => cardsPanel.RerollPanel.Active = false;
}
