/*
 * Front of the sets section: it sends daily and weekly requests to a ModelHandler each and passes
 * their Updated events on as its own. Initialize has to run before purchases, and it may run
 * again, since it first undoes what an earlier call set up.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Sells sets: some that change daily, some weekly.</summary>
public sealed class SetOffersService : IDisposable
{
    private readonly ModelHandler _daily;
    private readonly ModelHandler _weekly;

    public SetOffersService(SetOffersSubsectionModel dailyModel, SetOffersSubsectionModel weeklyModel, ITimeService timeService, IAdsService adsService, OfferPayment payment)
    {
        _daily = new ModelHandler(dailyModel, timeService, adsService, payment);
        _weekly = new ModelHandler(weeklyModel, timeService, adsService, payment);
    }

    /// <summary>Raised when all sets of the day are available again.</summary>
    public event Action? DailyUpdated;

    /// <summary>Raised when all sets of the week are available again.</summary>
    public event Action? WeeklyUpdated;

    public void Initialize(SetOffersSectionConfig config, SetOffersSubsectionEntity? dailyEntity, SetOffersSubsectionEntity? weeklyEntity)
    {
        // Without this, a second call would subscribe twice and raise each event twice per update.
        // On the first call there is nothing to unsubscribe, and removing a handler that was never
        // added does nothing.
        Dispose();
        _daily.Initialize(config.DailySets, dailyEntity);
        _weekly.Initialize(config.WeeklySets, weeklyEntity);
        _daily.Updated += RaiseDailyUpdated;
        _weekly.Updated += RaiseWeeklyUpdated;
    }

    /// <summary>
    /// Hands out the live model, so its values change with later purchases and renewals.
    /// </summary>
    public ISetOffersSubsectionModel GetDailyOffers() => _daily.Model;

    public ISetOffersSubsectionModel GetWeeklyOffers() => _weekly.Model;

    public Task<PurchaseResult> PurchaseDailyAsync(string offerId) => _daily.PurchaseAsync(offerId);

    public Task<PurchaseResult> PurchaseWeeklyAsync(string offerId) => _weekly.PurchaseAsync(offerId);

    public void Dispose()
    {
        _daily.Updated -= RaiseDailyUpdated;
        _weekly.Updated -= RaiseWeeklyUpdated;
        _daily.Dispose();
        _weekly.Dispose();
    }

    /// <summary>
    /// A named method and not a lambda, so that Dispose can remove the same handler that Initialize
    /// added.
    /// </summary>
    private void RaiseDailyUpdated() => DailyUpdated.Raise();

    private void RaiseWeeklyUpdated() => WeeklyUpdated.Raise();
}
