namespace Vortane.Core.Features.Cards.Server;

/// <summary>Makes what turns the cards that a unit uses into effects.</summary>
public sealed class UnitCardsControllerFactory;
