/*
 * Keeps a running CardModel for the used cards that it has seen start. The constructor subscribes
 * to UnitNetworkCards; a start event creates and stores a model, and a stop event removes and
 * disposes it. When a stack rises, the stop of the old value comes first, so the old effects end
 * before the new ones apply. Dispose ends the remaining models, then calls OnDisposed.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <summary>Carries out the effects of the cards that a unit takes from now on.</summary>
public abstract class UnitCardsController : IDisposable
{
    private readonly CardModelFactory _modelFactory;
    /// <summary>
    /// The key is the whole value, so one config at stack 1 and at stack 2 makes two different
    /// keys.
    /// </summary>
    private readonly Dictionary<UsedCardData, CardModel> _models = [];

    protected UnitCardsController(UnitNetwork unit, CardModelFactory modelFactory)
    {
        Unit = unit;
        _modelFactory = modelFactory;
        Unit.UnitNetworkCards.CardUsingStarted += OnCardUsingStarted;
        Unit.UnitNetworkCards.CardUsingStopped += OnCardUsingStopped;
    }

    protected UnitNetwork Unit { get; }

    public virtual void Dispose()
    {
        if (!SideGuards.CheckServer(Unit))
            return;
        if (Unit.Exists())
        {
            Unit.UnitNetworkCards.CardUsingStarted -= OnCardUsingStarted;
            Unit.UnitNetworkCards.CardUsingStopped -= OnCardUsingStopped;
        }

        // Runs even if the unit is gone, because some models are still subscribed to the damage
        // service.
        foreach (var model in _models.Values)
            model.Dispose();
        _models.Clear();
        OnDisposed();
    }

    protected abstract void OnDisposed();

    private void OnCardUsingStarted(UsedCardData card)
    {
        if (!Unit.Exists())
            return;
        if (_models.ContainsKey(card))
            throw new InvalidOperationException("Can't create new model of existing one");
        // Create applies the effects straight away; if it throws, no model is stored.
        _models.Add(card, _modelFactory.Create(Unit, card));
    }

    private void OnCardUsingStopped(UsedCardData card)
    {
        if (!Unit.Exists())
            return;
        if (!_models.Remove(card, out var model))
            throw new InvalidOperationException("Can't dispose non-existing model");
        model.Dispose();
    }
}
