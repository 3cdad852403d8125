/*
 * Saves the index and passed waves of the current mission, as they are when the pass runs, if the
 * progress model is dirty.
 */
namespace Vortane.Meta.Features.Campaign;

public sealed class CampaignProgressSyncService(CampaignProgressModel model, CampaignProgressDataProvider provider)
    : ModelSyncService(model, () => provider.SetAsync(new CampaignProgressEntity
    {
        MissionIndex = model.CurrentMission.Index,
        WavesPassed = model.CurrentMission.WavesPassed,
    }));
