namespace Vortane.Core.Features.Cards.Server;

/// <summary>Makes what turns the cards of a robot into effects. Make it before the robot is spawned: it hears only of what comes.</summary>
public sealed class UnitCardsControllerFactory(CardModelFactory modelFactory)
{
    public UnitCardsController Create(UnitNetwork unit) => unit.UnitType == BattleUnitType.Bot
        ? new BotUnitCardsController(unit, modelFactory)
        : throw new ArgumentOutOfRangeException(null, unit.UnitType, "Only robots have cards that do something.");
}
