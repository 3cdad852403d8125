namespace Vortane.Core.Battle;

public interface IMissionScoresCalculator
{
    /// <summary>How many of a mission's scores a player's unit is credited with.</summary>
    int Calculate(UnitNetwork unit, IMissionScoresConfig scoresConfig);
}
