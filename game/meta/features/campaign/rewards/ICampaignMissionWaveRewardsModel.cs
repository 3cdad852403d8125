/*
 * Shows a wave's rewards and collected state to readers, without a setter.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc cref="ICampaignRewardsModel"/>
public interface ICampaignMissionWaveRewardsModel
{
    int WaveIndex { get; }
    bool IsCollected { get; }
    IReadOnlyList<EntityQuantity<IRewardable>> Rewards { get; }
}
