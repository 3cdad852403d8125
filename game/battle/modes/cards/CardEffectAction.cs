namespace Vortane.Core.Features.Cards.Shared;

/// <summary>What a card does. Each kind has a model of its own on the server.</summary>
public abstract class CardEffectAction;
