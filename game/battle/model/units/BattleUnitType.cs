namespace Vortane.Core.Battle.Shared;

/// <summary>Whose side something is on. Bots that play for the players are players.</summary>
public enum BattleUnitType
{
    Player = 0,
    Bot = 1,
}
