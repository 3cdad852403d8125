namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignRewardsModel : ICampaignRewardsModel, IChangeable
{
    private Dictionary<int, CampaignMissionRewardsModel> _missionsByIndex = [];

    public bool IsDirty { get; set; }

    public IReadOnlyList<CampaignMissionRewardsModel> Missions
    {
        get;
        set
        {
            field = value;
            _missionsByIndex = value.ToDictionary(mission => mission.MissionIndex);
        }
    } = [];

    IReadOnlyList<ICampaignMissionRewardsModel> ICampaignRewardsModel.Missions => Missions;

    public bool TryGetMissionRewards(int missionIndex, [NotNullWhen(true)] out ICampaignMissionRewardsModel? missionRewards) =>
        (missionRewards = FindMission(missionIndex)) is not null;

    public CampaignMissionRewardsModel? FindMission(int missionIndex) => _missionsByIndex.GetValueOrDefault(missionIndex);
}

/// <inheritdoc/>
public sealed class CampaignMissionRewardsModel(int missionIndex, IReadOnlyList<CampaignMissionWaveRewardsModel> waveRewards) : ICampaignMissionRewardsModel
{
    private readonly Dictionary<int, CampaignMissionWaveRewardsModel> _wavesByIndex = waveRewards.ToDictionary(wave => wave.WaveIndex);

    public int MissionIndex { get; } = missionIndex;

    public IReadOnlyList<CampaignMissionWaveRewardsModel> WaveRewards { get; } = waveRewards;

    IReadOnlyList<ICampaignMissionWaveRewardsModel> ICampaignMissionRewardsModel.WaveRewards => WaveRewards;

    public bool TryGetWaveRewards(int waveIndex, [NotNullWhen(true)] out ICampaignMissionWaveRewardsModel? waveRewards) =>
        (waveRewards = FindWave(waveIndex)) is not null;

    public CampaignMissionWaveRewardsModel? FindWave(int waveIndex) => _wavesByIndex.GetValueOrDefault(waveIndex);
}

/// <inheritdoc/>
public sealed class CampaignMissionWaveRewardsModel(int waveIndex, IReadOnlyList<EntityQuantity<IRewardable>> rewards) : ICampaignMissionWaveRewardsModel
{
    public int WaveIndex { get; } = waveIndex;
    public bool IsCollected { get; set; }
    public IReadOnlyList<EntityQuantity<IRewardable>> Rewards { get; } = rewards;
}
