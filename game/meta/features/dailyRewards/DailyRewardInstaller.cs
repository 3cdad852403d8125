/*
 * Registers the daily reward classes with the scene's container. The authored roster reference
 * goes to the initializer as a constructor argument; loading it is left to InitializeAsync.
 */
namespace Vortane.Meta.Features.DailyReward;

public sealed class DailyRewardInstaller : SceneInstaller
{
    [Authored] private AssetRef<DailyRewardRosterConfig> _rosterConfig = new();

    public override void Install(Container container)
    {
        container.Bind<DailyRewardInitializer>().ToSelf().WithArgs(_rosterConfig).Single();
        container.Bind<DailyRewardsModel>().ToSelf().Single();
        container.Bind<DailyRewardsDataProvider>().ToSelf().Single();
        container.Bind<DailyRewardService>().ToSelf().Single();
        container.Bind<DailyRewardModelSyncService>().ToBoth().Single();
    }
}
