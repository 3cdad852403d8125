/*
 * Prepares the campaign in a fixed order: the sequence is loaded first, because the progress model
 * builds its missions from it before it can apply the stored position. The rewards follow, and
 * syncing comes last.
 */
namespace Vortane.Meta.Features.Campaign;

/// <summary>Loads the campaign, the player's progress and the collected rewards.</summary>
public sealed class CampaignInitializer(
    CampaignService service,
    CampaignProgressModel model,
    CampaignProgressDataProvider dataProvider,
    CampaignProgressSyncService syncService,
    CampaignRewardsService rewardsService,
    CampaignRewardsDataProvider rewardsDataProvider,
    CampaignRewardsSyncService rewardsSyncService,
    World world,
    AssetRef<CampaignSequenceConfig> sequenceConfig,
    AssetRef<CampaignRewardsConfig> rewardsConfig)
{
    public async Task InitializeAsync()
    {
        var sequence = await sequenceConfig.Load(world.Content);
        model.Init(sequence, await dataProvider.GetAsync());
        service.Init(sequence);
        rewardsService.Init(await rewardsConfig.Load(world.Content), await rewardsDataProvider.LoadAsync());
        // If any loading above throws, neither service is started, so no sync loop can write over
        // the stored records.
        syncService.StartSync();
        rewardsSyncService.StartSync();
    }
}
