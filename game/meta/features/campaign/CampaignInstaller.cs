/*
 * Registers the classes for campaign progress and for rewards as single instances, so that the
 * initializer, the services and the sync services share the same models.
 */
namespace Vortane.Meta.Features.Campaign;

public sealed class CampaignInstaller : SceneInstaller
{
    [Authored] private AssetRef<CampaignSequenceConfig> _sequenceConfig = new();
    [Authored] private AssetRef<CampaignRewardsConfig> _rewardsConfig = new();

    public override void Install(Container container)
    {
        container.Bind<CampaignProgressDataProvider>().ToSelf().Single();
        container.Bind<CampaignProgressModel>().ToSelf().Single();
        container.Bind<CampaignProgressSyncService>().ToBoth().Single();
        container.Bind<CampaignService>().ToSelf().Single();
        container.Bind<CampaignRewardsDataProvider>().ToSelf().Single();
        container.Bind<CampaignRewardsModel>().ToSelf().Single();
        container.Bind<CampaignRewardsService>().ToSelf().Single();
        container.Bind<CampaignRewardsSyncService>().ToBoth().Single();
        // Both references are authored on this installer and not bound in the container, so they
        // are handed to the initializer as arguments.
        container.Bind<CampaignInitializer>().ToSelf().WithArgs(_sequenceConfig, _rewardsConfig).Single();
    }
}
