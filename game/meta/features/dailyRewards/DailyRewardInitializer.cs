/*
 * Loads the daily rewards and their stored record. The model comes before the service and the
 * sync, so that saving starts with the loaded state in place.
 */
namespace Vortane.Meta.Features.DailyReward;

public sealed class DailyRewardInitializer(
    DailyRewardService service,
    DailyRewardsModel model,
    DailyRewardsDataProvider dataProvider,
    DailyRewardModelSyncService syncService,
    World world,
    AssetRef<DailyRewardRosterConfig> rosterConfig)
{
    public async Task InitializeAsync()
    {
        var roster = await rosterConfig.Load(world.Content);
        model.Init(await dataProvider.LoadAsync());
        service.Init(roster.Rewards);
        syncService.StartSync();
    }
}
