namespace Vortane.Core.Battle;

/// <summary>Who gets what a streak has dropped.</summary>
public enum StreakBonusCoverage
{
    OnlyCollector = 0,
    AllPlayers = 1,
}
