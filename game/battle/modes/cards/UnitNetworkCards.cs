namespace Vortane.Core.Features.Cards.Shared;

/// <summary>The cards that a unit uses in this battle, and those that it is offered.</summary>
public sealed class UnitNetworkCards : NetComponent
{
    private readonly SyncList<AvailableCardData> _availableCards = new();
    private readonly SyncList<AvailableCardData> _selectableCards = new();
    private readonly SyncDictionary<CardConfig, UsedCardData> _usedCards = new();
    private readonly SyncList<AvailableCardData> _baseCards = new();
    private readonly SyncVar<byte> _lastCardSelectionOrder = new();
    private readonly SyncVar<byte> _lastRerolledSelectionOrder = new();

    public IReadOnlyDictionary<CardConfig, UsedCardData> UsedCards => _usedCards;
    public IReadOnlyList<AvailableCardData> AvailableCards => _availableCards;
    public IReadOnlyList<AvailableCardData> SelectableCards => _selectableCards;
    public bool HasSelectableCards => _selectableCards.Count > 0;
    public int LastCardSelectionOrder => _lastCardSelectionOrder.Value;
    public int CurrentCardSelectionOrder => _lastCardSelectionOrder.Value + 1;
    public int LastRerolledSelectionOrder => _lastRerolledSelectionOrder.Value;
    public bool CanRerollSelectableCards => false;

    /// <summary>On the server, once for each new unit.</summary>
    public void ServerInit(IEnumerable<CardDto> baseCards, IEnumerable<CardDto> playerCards, IReadOnlyList<CardDto> masterCards)
    {
    }

    /// <summary>On the server.</summary>
    public void SelectCard(int index)
    {
    }

    /// <summary>On the server.</summary>
    public void RerollSelectableCards()
    {
    }

    /// <summary>On the server.</summary>
    public void UseCard(AvailableCardData card, out UsedCardData usedCard) => usedCard = default;
}
