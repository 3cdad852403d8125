/*
 * Ties the daily rewards record to its storage key.
 */
namespace Vortane.Meta.Features.DailyReward;

public sealed class DailyRewardsDataProvider(IOnlineData data) : CloudRecord<DailyRewardsEntity>(data, "DailyRewards");
