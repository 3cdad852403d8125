/*
 * Brings up the analytics services first, then reports the start of the game, then attaches one
 * observer to each watched service. The factory builds each observer through the container and
 * sets the object it watches. The flag keeps this second part from running twice, while the
 * services may be started again.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Starts the analytics services and the observers that report to them.</summary>
public sealed class AnalyticsInitializer(
    IAnalyticsMediator analyticsMediator,
    AnalyticsObserversFactory analyticsObserversFactory,
    CampaignService campaignService,
    TutorialService tutorialService,
    GachaService gachaService,
    HeroService heroService,
    EquipmentSlotService equipmentSlotService,
    DailyRewardService dailyRewardService,
    IAdsService adsService,
    DailyOffersService dailyOffersService,
    SilverOffersService silverOffersService,
    CaseOffersService caseOffersService,
    CurrencyService currencyService,
    IUIService uiService)
{
    /// <summary>
    /// Becomes true only after the services have started once without an exception.
    /// </summary>
    private bool _isWatched;

    /// <summary>A second call after a failure starts the services again, but adds no second observers.</summary>
    public async Task InitializeAsync()
    {
        // If this throws, the flag is still false, so a later call can attach the observers.
        await analyticsMediator.InitializeAsync();
        if (_isWatched)
            return;
        // Set with no await since the check, so calls that overlap on one thread can't both pass
        // it.
        _isWatched = true;
        var mission = campaignService.GetProgress().CurrentMission;
        // Sent before the observers are created, so it comes ahead of whatever they report.
        analyticsMediator.SendCustomEvent(new GameStartedEventData(mission.Index, mission.WavesPassed));
        // The returned observers are not kept, so nothing here ends their watching. Type arguments
        // are given in full because the observer type can't be inferred from the argument.
        analyticsObserversFactory.Create<TutorialServiceAnalyticsObserver, TutorialService>(tutorialService);
        analyticsObserversFactory.Create<GachaServiceAnalyticsObserver, GachaService>(gachaService);
        analyticsObserversFactory.Create<HeroServiceAnalyticsObserver, HeroService>(heroService);
        analyticsObserversFactory.Create<EquipmentSlotServiceAnalyticsObserver, EquipmentSlotService>(equipmentSlotService);
        analyticsObserversFactory.Create<DailyRewardServiceAnalyticsObserver, DailyRewardService>(dailyRewardService);
        analyticsObserversFactory.Create<AdsServiceAnalyticsObserver, IAdsService>(adsService);
        analyticsObserversFactory.Create<DailyOffersServiceAnalyticsObserver, DailyOffersService>(dailyOffersService);
        analyticsObserversFactory.Create<SilverOffersServiceAnalyticsObserver, SilverOffersService>(silverOffersService);
        analyticsObserversFactory.Create<CaseOffersServiceAnalyticsObserver, CaseOffersService>(caseOffersService);
        analyticsObserversFactory.Create<CurrencyServiceAnalyticsObserver, CurrencyService>(currencyService);
        analyticsObserversFactory.Create<ScreenAnalyticsObserver, IUIService>(uiService);
    }
}
