/*
 * Decides once, when the component starts, whether the gift's window opens by itself, and
 * otherwise leaves it to the button. A finished purchase hides the button, either at the start or
 * through the service's event. The time and mission of the last automatic opening are kept in
 * local data, and NeedToDisplay compares them with the present. While enabled, the component is
 * also registered as a job that plays the button's effect.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>
/// The button for the beginners' gift. Its window opens automatically once a day and after each mission, as soon as the
/// lessons are completed.
/// </summary>
public sealed class UIMainScreenBannerOfferController : SceneComponent, ITickableJob
{
    private const string UIBannerOfferDataKey = "UIBannerOfferData";

    [Authored] private UIBannerOfferView _offerView = null!;
    [Authored] private UIButtonStrokeEffect _buttonEffect = null!;
    [Authored] private Button _button = null!;
    [Authored] private float _buttonStrokeEffectInterval = 6;

    private BannerOfferService _offerService = null!;
    private ITimeService _timeService = null!;
    private ILocalDataProvider _localData = null!;
    private TutorialService _tutorialService = null!;
    private ClientMetaDataService _metaDataService = null!;
    private TickableJobService _jobService = null!;
    private CampaignService _campaignService = null!;
    private MetaTutorialMediator _tutorialMediator = null!;

    public float TickInterval => _buttonStrokeEffectInterval;

    /// <summary>
    /// Asked of the campaign on each use, so the comparison and the stored record both see the
    /// current mission.
    /// </summary>
    private int MissionIndex => _campaignService.GetProgress().CurrentMission.Index;

    [Inject]
    public void Constructor(
        BannerOfferService offerService,
        ITimeService timeService,
        ILocalDataProvider localData,
        TutorialService tutorialService,
        ClientMetaDataService metaDataService,
        TickableJobService jobService,
        CampaignService campaignService,
        MetaTutorialMediator tutorialMediator)
    {
        _offerService = offerService;
        _timeService = timeService;
        _localData = localData;
        _tutorialService = tutorialService;
        _metaDataService = metaDataService;
        _jobService = jobService;
        _campaignService = campaignService;
        _tutorialMediator = tutorialMediator;
    }

    public void Tick()
    {
        // The job stays registered after a purchase, while the button is hidden, so the check is
        // needed on each tick.
        if (!_offerService.IsPurchased)
            _buttonEffect.Run();
    }

    protected override void WhenStarted()
    {
        // With the gift already bought, nothing is connected and no window opens.
        if (_offerService.IsPurchased)
        {
            HideButton();
            return;
        }

        _button.Clicked.Add(_offerView.Show);
        _offerService.Purchased += HideButton;
        if (!NeedToDisplay())
            return;
        _offerView.Show();
        // Only the automatic opening is recorded. Opening the window with the button does not
        // postpone the next one.
        _localData.Set(UIBannerOfferDataKey, new UIBannerOfferData { LastDisplayTime = LocalNow(), LastDisplayMissionIndex = MissionIndex });
    }

    protected override void WhenEnabled() => _jobService.RegisterJob(this);

    protected override void WhenDisabled() => _jobService.UnregisterJob(this);

    /// <summary>
    /// Also runs when WhenStarted returned early. Removing a handler that was never added has no
    /// effect.
    /// </summary>
    protected override void WhenDestroyed() => _offerService.Purchased -= HideButton;

    private void HideButton() => _button.SceneObject.Active = false;

    private DateTime LocalNow() => _timeService.UtcNow.ToLocalTime();

    private bool NeedToDisplay()
    {
        // Unfinished lessons block both reasons below, and nothing is recorded, so the first start
        // after the lessons can still open the window.
        if (!_tutorialMediator.AllStageIds.All(_tutorialService.IsStageCompleted))
            return false;
        // Without a record the defaults stand in: a time far in the past and mission -1.
        var last = _localData.Get<UIBannerOfferData>(UIBannerOfferDataKey) ?? new UIBannerOfferData();
        // Days counts full spans of 24 hours since the last opening: 23 hours give 0, and 25 hours
        // give 1.
        var isDisplayedToday = (LocalNow() - last.LastDisplayTime).Days == 0;
        // The && binds first, so there are two separate reasons: enough time has passed and this
        // is not the first start, or the mission differs. After an opening at mission 4, a return
        // 10 hours later opens nothing at mission 4, but does at mission 5.
        return !isDisplayedToday && _metaDataService.GetData().StartsCount > 1 || MissionIndex != last.LastDisplayMissionIndex;
    }

    /// <summary>When it last opened automatically on this device.</summary>
    public sealed class UIBannerOfferData
    {
        public DateTime LastDisplayTime;
        /// <summary>
        /// Below any index counted from 0, so a missing record counts as a change of mission.
        /// </summary>
        public int LastDisplayMissionIndex = -1;
    }
}
