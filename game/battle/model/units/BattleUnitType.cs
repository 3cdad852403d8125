namespace Vortane.Core.Battle.Shared;

/// <summary>The side that a unit or an object is on. Bots that play for the players count as players.</summary>
public enum BattleUnitType
{
    Player = 0,
    Bot = 1,
}
