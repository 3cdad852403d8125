namespace Vortane.Core.Features.Cards.Server;

/// <summary>Lets a developer give a card to the unit on the same object, and shows which ones it has.</summary>
public sealed class CardDebugComponent : SceneComponent
{
    private readonly List<CardConfig> _activeCards = [];

    [Authored] private CardConfig? _cardConfig;

    private UnitNetwork? _unit;

    public void UseCard()
    {
        if (_unit is not null && _cardConfig is not null)
            _unit.UnitNetworkCards.UseCard(new AvailableCardData(_cardConfig, 1), out _);
    }

    protected override void WhenCreated() => _unit = Get<UnitNetwork>();

    protected override void WhenStarted()
    {
        if (_unit is null)
            return;
        _unit.UnitNetworkCards.CardUsingStarted += card => _activeCards.Add(card.Config);
        _unit.UnitNetworkCards.CardUsingStopped += card => _activeCards.Remove(card.Config);
        _activeCards.AddRange(_unit.UnitNetworkCards.UsedCards.Keys);
    }
}
