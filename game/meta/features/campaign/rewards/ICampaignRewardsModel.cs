namespace Vortane.Meta.Features.Campaign;

/// <summary>What the waves of the campaign give, and what of it has been collected.</summary>
public interface ICampaignRewardsModel
{
    /// <summary>Only those that give anything.</summary>
    IReadOnlyList<ICampaignMissionRewardsModel> Missions { get; }

    bool TryGetMissionRewards(int missionIndex, [NotNullWhen(true)] out ICampaignMissionRewardsModel? missionRewards);
}

/// <inheritdoc cref="ICampaignRewardsModel"/>
public interface ICampaignMissionRewardsModel
{
    /// <summary>The mission's place in the campaign.</summary>
    int MissionIndex { get; }

    IReadOnlyList<ICampaignMissionWaveRewardsModel> WaveRewards { get; }

    bool TryGetWaveRewards(int waveIndex, [NotNullWhen(true)] out ICampaignMissionWaveRewardsModel? waveRewards);
}

/// <inheritdoc cref="ICampaignRewardsModel"/>
public interface ICampaignMissionWaveRewardsModel
{
    int WaveIndex { get; }
    bool IsCollected { get; }
    IReadOnlyList<EntityQuantity<IRewardable>> Rewards { get; }
}
