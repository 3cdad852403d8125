namespace Vortane.Core.Battle;

/// <summary>Additional goals of a mission, besides winning it.</summary>
public interface IMissionScoresConfig
{
    IReadOnlyList<IMissionScoreConfig> ScoreConfigs { get; }
}
