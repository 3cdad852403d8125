/*
 * Holds the authored wave rewards of one mission and checks them against that mission's waves.
 * Normalise compares each wave index with the range that WavesCount and GetMaxWaveIndex derive
 * from the battle mode.
 */
namespace Vortane.Meta.Features.Campaign;

/// <summary>What the waves of a mission give, each once.</summary>
public sealed class CampaignMissionRewardsConfig : Asset, INormalised
{
    [field: Authored] public MissionConfig Mission { get; init; } = null!;

    [field: Authored] public WaveRewards[] Rewards { get; init; } = [];

    /// <summary>
    /// A missing mission or a mode other than survival counts as 0 waves, which skips the check in
    /// Normalise.
    /// </summary>
    public int WavesCount => Mission?.BattleMode is SurvivalModeConfig survival ? survival.Waves.Count : 0;

    public int GetMaxWaveIndex() => Math.Max(WavesCount - 1, 0);

    void INormalised.Normalise(string address)
    {
        // Content may have rewards before it has the waves.
        if (WavesCount == 0)
            return;
        // With 5 waves, 0 to 4 pass and 5 throws.
        if (Array.Find(Rewards, wave => wave.WaveIndex < 0 || wave.WaveIndex > GetMaxWaveIndex()) is { } unknown)
            throw new InvalidOperationException($"rewards wave {unknown.WaveIndex}, but the waves of '{Mission.Id}' run from 0 to {GetMaxWaveIndex()}.");
    }

    public sealed class WaveRewards
    {
        /// <summary>From 0 on.</summary>
        [field: Authored] public int WaveIndex { get; init; }

        [field: Authored] public RewardableEntityQuantity<RewardableEntityConfig>[] Rewards { get; init; } = [];
    }
}
