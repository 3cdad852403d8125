/*
 * Ties three analytics observers to the lifetime of one scene component. The injected factory
 * builds one observer for each authored view when the component is created, and the fields keep
 * them so that they can be disposed when it is destroyed. The factory has to be injected before
 * WhenCreated runs, which uses it at once.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Creates the observers for the offers of the main menu, as long as that is open.</summary>
public sealed class OffersAnalyticsController : SceneComponent
{
    [Authored] private UIBannerOfferView _bannerOfferView = null!;
    [Authored] private UIEnergyOfferModal _energyOfferModal = null!;
    [Authored] private UIMissionBriefingModal _missionBriefingModal = null!;

    private AnalyticsObserversFactory _analyticsObserversFactory = null!;
    private BannerOfferAnalyticsObserver? _bannerOfferAnalyticsObserver;
    private EnergyOfferAnalyticsObserver? _energyOfferAnalyticsObserver;
    private BriefingAnalyticsObserver? _briefingAnalyticsObserver;

    [Inject]
    public void Constructor(AnalyticsObserversFactory analyticsObserversFactory) => _analyticsObserversFactory = analyticsObserversFactory;

    protected override void WhenCreated()
    {
        _bannerOfferAnalyticsObserver = _analyticsObserversFactory.Create<BannerOfferAnalyticsObserver, UIBannerOfferView>(_bannerOfferView);
        _energyOfferAnalyticsObserver = _analyticsObserversFactory.Create<EnergyOfferAnalyticsObserver, UIEnergyOfferModal>(_energyOfferModal);
        _briefingAnalyticsObserver = _analyticsObserversFactory.Create<BriefingAnalyticsObserver, UIMissionBriefingModal>(_missionBriefingModal);
    }

    protected override void WhenDestroyed()
    {
        // The fields are null until WhenCreated has filled them, so a component destroyed earlier,
        // or one whose creation failed halfway, disposes just what exists.
        _bannerOfferAnalyticsObserver?.Dispose();
        _energyOfferAnalyticsObserver?.Dispose();
        _briefingAnalyticsObserver?.Dispose();
    }
}
