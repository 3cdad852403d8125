namespace Vortane.Core.Features.Cards.Shared;

/// <summary>
/// The cards that a unit uses in this battle, those that it may get, and those on offer. The server decides; each side
/// gets one event for each change, and for each existing card when the component starts there.
/// </summary>
public sealed class UnitNetworkCards : NetComponent
{
    private readonly SyncList<AvailableCardData> _availableCards = new();
    private readonly SyncList<AvailableCardData> _selectableCards = new();
    private readonly SyncDictionary<CardConfig, UsedCardData> _usedCards = new();
    private readonly SyncList<AvailableCardData> _baseCards = new();
    private readonly SyncVar<byte> _lastCardSelectionOrder = new();
    private readonly SyncVar<byte> _lastRerolledSelectionOrder;

    private IRandom _random = null!;
    private CardGlobalConfig _globalConfig = null!;
    private SimulationTime _simulationTime = null!;

    public UnitNetworkCards() => _lastRerolledSelectionOrder = new(OnLastRerolledSelectionOrderChanged);

    public event Action? Rerolled;
    public event Action? UsedCardsUpdated;
    public event Action? AvailableCardsUpdated;
    public event Action? SelectableCardsUpdated;
    public event Action<UsedCardData>? CardUsingStarted;
    public event Action<UsedCardData>? CardUsingStopped;

    public IReadOnlyDictionary<CardConfig, UsedCardData> UsedCards => _usedCards;
    public IReadOnlyList<AvailableCardData> AvailableCards => _availableCards;
    public IReadOnlyList<AvailableCardData> SelectableCards => _selectableCards;
    public bool HasSelectableCards => _selectableCards.Count > 0;

    /// <summary>How many cards have been taken from offers.</summary>
    public int LastCardSelectionOrder => _lastCardSelectionOrder.Value;

    public int CurrentCardSelectionOrder => _lastCardSelectionOrder.Value + 1;

    /// <summary>The offer at which cards were last exchanged; set by the server.</summary>
    public int LastRerolledSelectionOrder
    {
        get => _lastRerolledSelectionOrder.Value;
        private set => NetworkHelper.ModifySyncVar(_lastRerolledSelectionOrder, (byte)value, OnLastRerolledSelectionOrderChanged);
    }

    public bool CanRerollSelectableCards => HasSelectableCards && _globalConfig.RerollData.CanReroll(CurrentCardSelectionOrder, LastRerolledSelectionOrder);

    [Inject]
    public void ComponentConstructor(IRandom random, CardGlobalConfig globalConfig, SimulationTime simulationTime) =>
        (_random, _globalConfig, _simulationTime) = (random, globalConfig, simulationTime);

    /// <summary>On the server, once for each new unit.</summary>
    public void ServerInit(IEnumerable<CardDto> baseCards, IEnumerable<CardDto> playerCards, IReadOnlyList<CardDto> masterCards)
    {
        if (!CheckServer())
            return;
        foreach (var card in baseCards)
            _baseCards.Add(ToData(card));
        foreach (var card in playerCards)
            _availableCards.Add(ToData(card));
        if (LastCardSelectionOrder != 0)
            return;
        foreach (var card in masterCards)
            UseCard(ToData(card), out _);
    }

    /// <summary>On the server: draws an offer, first of the player's own cards, then of those that all players can get.</summary>
    public void PopulateSelectableCards()
    {
        if (!CheckServer())
            return;
        if (HasSelectableCards)
            throw new InvalidOperationException("Can't populate non-empty array of selectable cards");
        var count = _globalConfig.CardsCountToSelect;
        var own = Math.Min(_availableCards.Count, count);
        foreach (var card in _availableCards.GetRandom(own).Union(_baseCards.GetRandom(count - own)).ToArray())
            _selectableCards.Add(card);
    }

    /// <summary>On the server: exchanges the offer for another. The caller has to check whether that is allowed.</summary>
    public void RerollSelectableCards()
    {
        if (!CheckServer())
            return;
        if (!HasSelectableCards)
            throw new InvalidOperationException("Can't reroll none of selectable cards");
        _selectableCards.Clear();
        LastRerolledSelectionOrder = CurrentCardSelectionOrder;
        PopulateSelectableCards();
    }

    /// <summary>On the server.</summary>
    public void SelectRandomCard()
    {
        if (!CheckServer())
            return;
        CheckOffer();
        SelectCard(_random.Range(0, _selectableCards.Count));
    }

    /// <summary>Whether the offer has such a card, and the unit can still use it or its next stack.</summary>
    public bool CanSelectCard(int index) =>
        index >= 0 && index < _selectableCards.Count
        && (!_usedCards.TryGetValue(_selectableCards[index].Config, out var used) || used is { Config.IsStackable: true, HasMaxStackLevel: false });

    /// <summary>On the server: takes a card of the offer. One that the unit uses already rises to its next stack.</summary>
    public void SelectCard(int index)
    {
        if (!CheckServer())
            return;
        CheckOffer();
        var card = _selectableCards[index];
        if (!_usedCards.TryGetValue(card.Config, out var used))
            UseCard(card, out used);
        else if (!card.Config.IsStackable)
            throw new InvalidOperationException("Can't use non-stackable card twice");
        else if (used.HasMaxStackLevel)
            throw new InvalidOperationException("Can't use card already used with max stack level");
        else
            IncreaseStackLevelOfUsedCard(card.Config, out used);

        if (!card.Config.IsStackable || used.HasMaxStackLevel)
            RemoveCardFromGiving(card);
        _lastCardSelectionOrder.Value++;
        _selectableCards.Clear();
    }

    /// <summary>On the server.</summary>
    public void UseCard(AvailableCardData card, out UsedCardData usedCard)
    {
        usedCard = default;
        if (!CheckServer())
            return;
        usedCard = new(card.Config, card.Level, _simulationTime.TimeSpan);
        _usedCards.Add(card.Config, usedCard);
    }

    /// <summary>On the server: the old stack stops before the new one starts.</summary>
    public void IncreaseStackLevelOfUsedCard(CardConfig usedCardConfig, out UsedCardData stackedUsedCard)
    {
        stackedUsedCard = default;
        if (!CheckServer())
            return;
        stackedUsedCard = _usedCards[usedCardConfig].CreateWithNextStackLevel(_simulationTime.TimeSpan);
        _usedCards.Remove(usedCardConfig);
        _usedCards.Add(usedCardConfig, stackedUsedCard);
    }

    /// <summary>On the server: the card is offered no more.</summary>
    public void RemoveCardFromGiving(AvailableCardData card)
    {
        if (!CheckServer())
            return;
        _baseCards.Remove(card);
        _availableCards.Remove(card);
    }

    protected override void WhenServerStarts() => Attach();

    protected override void WhenServerStops() => Detach();

    protected override void WhenClientStarts()
    {
        if (IsClientOnly)
            Attach();
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            Detach();
    }

    private static AvailableCardData ToData(CardDto card) => new(card.Config, card.Level);

    private void CheckOffer()
    {
        if (!HasSelectableCards)
            throw new InvalidOperationException("Can't select from empty array of selectable cards");
    }

    private void Attach()
    {
        _availableCards.Changed += OnAvailableCardsChanged;
        _selectableCards.Changed += OnSelectableCardsChanged;
        _usedCards.Changed += OnUsedCardsChanged;
        foreach (var (config, card) in _usedCards.ToArray())
            OnUsedCardsChanged(KeyedChange.Add, config, default, card);
        for (var i = 0; i < _availableCards.Count; i++)
            AvailableCardsUpdated?.Invoke();
        for (var i = 0; i < _selectableCards.Count; i++)
            SelectableCardsUpdated?.Invoke();
    }

    private void Detach()
    {
        _availableCards.Changed -= OnAvailableCardsChanged;
        _selectableCards.Changed -= OnSelectableCardsChanged;
        _usedCards.Changed -= OnUsedCardsChanged;
    }

    private void OnAvailableCardsChanged(ListChange change, int index, AvailableCardData old, AvailableCardData now) => AvailableCardsUpdated?.Invoke();

    private void OnSelectableCardsChanged(ListChange change, int index, AvailableCardData old, AvailableCardData now) => SelectableCardsUpdated?.Invoke();

    private void OnUsedCardsChanged(KeyedChange change, CardConfig config, UsedCardData old, UsedCardData now)
    {
        UsedCardsUpdated?.Invoke();
        switch (change)
        {
            case KeyedChange.Add:
                CardUsingStarted?.Invoke(now);
                break;
            case KeyedChange.Remove:
                CardUsingStopped?.Invoke(old);
                break;
            default:
                throw new ArgumentOutOfRangeException("op", change, null);
        }
    }

    private void OnLastRerolledSelectionOrderChanged(byte old, byte now) => Rerolled?.Invoke();
}
