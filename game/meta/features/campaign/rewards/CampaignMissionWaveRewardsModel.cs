/*
 * Pairs a wave's fixed rewards with the flag that CampaignRewardsService sets on collecting and
 * the sync service saves.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignMissionWaveRewardsModel(int waveIndex, IReadOnlyList<EntityQuantity<IRewardable>> rewards) : ICampaignMissionWaveRewardsModel
{
    public int WaveIndex { get; } = waveIndex;
    public bool IsCollected { get; set; }
    public IReadOnlyList<EntityQuantity<IRewardable>> Rewards { get; } = rewards;
}
