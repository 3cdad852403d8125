/*
 * Loads and saves the daily and weekly sets as two records of the same entity type. Only the key
 * tells them apart, so changing a key cuts off the progress saved under it.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersDataProvider(IOnlineData data)
{
    private const string DailyKey = "DailySetOffers";
    private const string WeeklyKey = "WeeklySetOffers";

    public Task<SetOffersSubsectionEntity?> GetDailyAsync() => data.LoadOrSetAsideAsync<SetOffersSubsectionEntity>(DailyKey);

    public Task<SetOffersSubsectionEntity?> GetWeeklyAsync() => data.LoadOrSetAsideAsync<SetOffersSubsectionEntity>(WeeklyKey);

    public Task SetDailyAsync(SetOffersSubsectionEntity entity) => data.SaveAsync(DailyKey, entity);

    public Task SetWeeklyAsync(SetOffersSubsectionEntity entity) => data.SaveAsync(WeeklyKey, entity);
}
