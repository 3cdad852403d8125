namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc cref="ICampaignRewardsModel"/>
public interface ICampaignMissionRewardsModel
{
    /// <summary>The mission's place in the campaign.</summary>
    int MissionIndex { get; }

    IReadOnlyList<ICampaignMissionWaveRewardsModel> WaveRewards { get; }

    bool TryGetWaveRewards(int waveIndex, [NotNullWhen(true)] out ICampaignMissionWaveRewardsModel? waveRewards);
}
