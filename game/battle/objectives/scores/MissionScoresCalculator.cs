/*
 * Builds a score from each config on every call and counts those that credit the unit.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MissionScoresCalculator(IMissionScoreFactory scoreFactory) : IMissionScoresCalculator
{
    public int Calculate(UnitNetwork unit, IMissionScoresConfig scoresConfig) => scoresConfig.ScoreConfigs.Count(config => scoreFactory.Create(config).IsCredited(unit));
}
