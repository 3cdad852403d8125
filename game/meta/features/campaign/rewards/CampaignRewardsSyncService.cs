/*
 * Saves the collected waves of the missions in the model. The record is built from the model's
 * current state whenever the save delegate runs.
 */
namespace Vortane.Meta.Features.Campaign;

public sealed class CampaignRewardsSyncService(CampaignRewardsModel model, CampaignRewardsDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(CreateEntity(model)))
{
    /// <summary>
    /// A mission with nothing collected gets an empty array.
    /// </summary>
    private static CampaignRewardsEntity CreateEntity(CampaignRewardsModel model) => new()
    {
        Missions = [.. model.Missions.Select(mission => new CampaignRewardsMissionData
        {
            MissionIndex = mission.MissionIndex,
            CollectedWaveIndices = [.. mission.WaveRewards.Where(wave => wave.IsCollected).Select(wave => wave.WaveIndex)],
        })],
    };
}
