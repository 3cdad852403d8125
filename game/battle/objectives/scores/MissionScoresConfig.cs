/*
 * Keeps the authored list of score configs, exposes it read-only and appends new ones that have no
 * conditions yet.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MissionScoresConfig : ScriptableConfig, IMissionScoresConfig
{
    [Authored] private List<MissionScoreConfig> _scoreConfigs = [];

    public IReadOnlyList<IMissionScoreConfig> ScoreConfigs => _scoreConfigs;

    public void AddScoreConfig() => _scoreConfigs.Add(new());
}
