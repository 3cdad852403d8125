/*
 * Saves the daily reward model. The delegate builds a new record from the model's state at the
 * time it runs.
 */
namespace Vortane.Meta.Features.DailyReward;

public sealed class DailyRewardModelSyncService(DailyRewardsModel model, DailyRewardsDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new DailyRewardsEntity
    {
        CreatedTimeStamp = model.CreatedTimeStamp,
        LastCollectedRewardTimeStamp = model.LastCollectedRewardTimeStamp,
        CollectedRewards = [.. model.GetCollectedRewards()],
    }));
