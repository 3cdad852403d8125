namespace Vortane.Core.Battle;

/// <summary>What can be reached in a mission besides winning it.</summary>
public interface IMissionScoresConfig
{
    IReadOnlyList<IMissionScoreConfig> ScoreConfigs { get; }
}
