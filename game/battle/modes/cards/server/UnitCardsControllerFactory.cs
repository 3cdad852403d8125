namespace Vortane.Core.Features.Cards.Server;

/// <summary>
/// Makes the controllers for the cards of robots. Create one before the robot is spawned, because it handles only later
/// events.
/// </summary>
public sealed class UnitCardsControllerFactory(CardModelFactory modelFactory)
{
    public UnitCardsController Create(UnitNetwork unit) => unit.UnitType == BattleUnitType.Bot
        ? new BotUnitCardsController(unit, modelFactory)
        : throw new ArgumentOutOfRangeException(null, unit.UnitType, "Only robots have cards that do something.");
}
