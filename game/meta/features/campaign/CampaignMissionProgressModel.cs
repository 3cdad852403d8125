/*
 * Tracks how many waves of one mission have been passed.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignMissionProgressModel(int index, MissionConfig config) : ICampaignMissionProgressModel
{
    public int Index { get; } = index;

    public MissionConfig Config { get; } = config;

    public int WavesPassed
    {
        get;
        // Callers may pass too much: with 10 waves, int.MaxValue is stored as 10.
        set => field = Math.Clamp(value, 0, TotalWaves);
    }

    /// <summary>
    /// Only survival missions have waves. Any other has a total of 0 and so counts as completed
    /// from the start.
    /// </summary>
    public int TotalWaves { get; } = config.BattleMode is SurvivalModeConfig survival ? survival.Waves.Count : 0;

    public bool IsCompleted => WavesPassed == TotalWaves;

    public bool IsAvailable { get; set; }
}
