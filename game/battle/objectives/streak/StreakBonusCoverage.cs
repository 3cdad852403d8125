namespace Vortane.Core.Battle;

/// <summary>Which units get the bonus of a streak.</summary>
public enum StreakBonusCoverage
{
    OnlyCollector = 0,
    AllPlayers = 1,
}
