/*
 * Saves the daily and weekly set models under one sync service. Each model has a nested
 * ModelSyncService that turns it into an entity and passes that to its own save method. The outer
 * service has changes as soon as one of the two does, and its sync ends when both writes have
 * ended.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Writes each of the two subsections when it has changed.</summary>
public sealed class SetOffersSectionsDataSyncService(SetOffersSubsectionModel dailyModel, SetOffersSubsectionModel weeklyModel, SetOffersDataProvider provider) : DataSyncService
{
    private readonly SubsectionSync _daily = new(dailyModel, provider.SetDailyAsync);
    private readonly SubsectionSync _weekly = new(weeklyModel, provider.SetWeeklyAsync);

    protected internal override bool HasChanges => _daily.HasChanges || _weekly.HasChanges;

    protected override Task SyncAsync() => Task.WhenAll(_daily.WriteAsync(), _weekly.WriteAsync());

    private sealed class SubsectionSync(SetOffersSubsectionModel model, Func<SetOffersSubsectionEntity, Task> saveAsync)
        : ModelSyncService(model, () => saveAsync(new SetOffersSubsectionEntity
        {
            UpdateTimestamp = model.UpdateTimestamp,
            Offers = [.. model.Offers.Select(offer => new SetOfferEntity { Id = offer.Id, PurchaseLeft = offer.PurchaseLeft })],
        }))
    {
        // Opens the protected SyncAsync to the outer class, which drives both writes itself.
        public Task WriteAsync() => SyncAsync();
    }
}
