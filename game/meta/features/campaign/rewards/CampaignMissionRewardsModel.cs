/*
 * Keeps the wave rewards of one mission as a list and, for lookup by wave index, as a dictionary.
 * The service uses the concrete waves to mark them collected; the interface offers them read-only.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignMissionRewardsModel(int missionIndex, IReadOnlyList<CampaignMissionWaveRewardsModel> waveRewards) : ICampaignMissionRewardsModel
{
    /// <summary>
    /// ToDictionary throws if two entries have the same wave index.
    /// </summary>
    private readonly Dictionary<int, CampaignMissionWaveRewardsModel> _wavesByIndex = waveRewards.ToDictionary(wave => wave.WaveIndex);

    public int MissionIndex { get; } = missionIndex;

    public IReadOnlyList<CampaignMissionWaveRewardsModel> WaveRewards { get; } = waveRewards;

    IReadOnlyList<ICampaignMissionWaveRewardsModel> ICampaignMissionRewardsModel.WaveRewards => WaveRewards;

    public bool TryGetWaveRewards(int waveIndex, [NotNullWhen(true)] out ICampaignMissionWaveRewardsModel? waveRewards) =>
        (waveRewards = FindWave(waveIndex)) is not null;

    public CampaignMissionWaveRewardsModel? FindWave(int waveIndex) => _wavesByIndex.GetValueOrDefault(waveIndex);
}
