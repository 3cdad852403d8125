/*
 * Wires the menu's buttons to screens and modal windows, and decides how the mission area presents
 * the player's progress. Injection supplies the services first. WhenStarted then connects the
 * buttons, hides the daily rewards button if there is no banner for it, and ends with
 * UpdateMission. That compares the campaign's progress with the record in local data, picks one of
 * the mission controller's three SetMission overloads, and replaces the record. The play button is
 * only exposed here, since this class adds no handler to it.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>The main menu: the next mission, and the ways to everything else.</summary>
[UIScreenTemplate("UIMainScreen")]
public sealed class UIMainScreen : UIScreen
{
    /// <summary>
    /// The stored progress is found by this key alone. With another key the old record would be
    /// missed, and the next start would show the mission without animation.
    /// </summary>
    private const string UILastDisplayedMissionKey = "UILastDisplayedMission";

    [Authored] private Button _heroesButton = null!;
    [Authored] private Button _shopButton = null!;
    [Authored] private Button _gachaButton = null!;
    [Authored] private Button _dailyRewardsButton = null!;
    [Authored] private Button _settingsButton = null!;
    [Authored] private Button _playerProfileButton = null!;
    [Authored] private Button _campaignStageRewardsButton = null!;
    [Authored] private Button _playButton = null!;
    [Authored] private UIMainScreenMissionController _missionController = null!;
    [Authored] private UIMainScreenHeroController _heroController = null!;
    [Authored] private UICampaignProgressModal _campaignProgressModal = null!;
    [Authored] private UISettingsModalWindow _settingsModal = null!;
    [Authored] private UIPlayerProfileModalWindow _playerProfileModal = null!;
    [Authored] private UIModalViewMediator _modalViewMediator = null!;

    private IUIService _uiService = null!;
    private CampaignService _campaignService = null!;
    private DailyRewardService _dailyRewardService = null!;
    private ILocalDataProvider _localData = null!;

    public Button HeroesButton => _heroesButton;
    public Button ShopButton => _shopButton;
    public Button PlayButton => _playButton;
    public UICampaignProgressModal CampaignProgressModal => _campaignProgressModal;
    public UIMainScreenHeroController HeroController => _heroController;

    [Inject]
    public void Constructor(IUIService uiService, CampaignService campaignService, DailyRewardService dailyRewardService, ILocalDataProvider localData)
    {
        _uiService = uiService;
        _campaignService = campaignService;
        _dailyRewardService = dailyRewardService;
        _localData = localData;
    }

    /// <summary>Asks a player who was disconnected whether to go back into the battle.</summary>
    public void ShowReconnectDialog(Action onAccept)
    {
        _modalViewMediator.SmoothActivator.Activate();
        _modalViewMediator.SetTitle("Connection error");
        // Exit only closes the dialog, and the caller is not told of it.
        _modalViewMediator.SetupGreyButton("Exit", () => _modalViewMediator.SmoothActivator.Deactivate());
        // The callback is passed on as the end of the closing transition, so the battle is
        // rejoined after the dialog has gone and not on the press itself.
        _modalViewMediator.SetupGreenButton("Reconnect", () => _modalViewMediator.SmoothActivator.Deactivate(onComplete: onAccept));
    }

    protected override void WhenStarted()
    {
        // These screens close together with this one.
        _heroesButton.Clicked.Add(Open<UIHeroesMenuScreen>);
        _shopButton.Clicked.Add(Open<UIShopScreen>);
        _gachaButton.Clicked.Add(Open<UIGachaScreen>);
        _dailyRewardsButton.Clicked.Add(Open<UIDailyRewardScreen>);
        _settingsButton.Clicked.Add(_settingsModal.Show);
        _playerProfileButton.Clicked.Add(_playerProfileModal.Show);
        _campaignStageRewardsButton.Clicked.Add(_campaignProgressModal.Show);
        // Read once at the start. If availability changes while the menu is open, the button stays
        // as it is.
        _dailyRewardsButton.SceneObject.Active = _dailyRewardService.IsBannerAvailable;
        UpdateMission();
    }

    /// <summary>
    /// The task is not awaited, so a press returns at once. The type argument alone chooses the
    /// screen, which lets each button take this method directly as its handler.
    /// </summary>
    private void Open<T>() where T : UIScreen => _uiService.ShowAsync<T>().Forget();

    /// <summary>
    /// With a record of mission index 2 and 3 waves, a current index of 3 finishes mission 2 from
    /// wave 3 and then brings in mission 3. If the index is still 2 but 5 waves are passed, the bar
    /// moves from 3 to 5. No record, equal progress or a record that is further ahead shows the
    /// current state without animation.
    /// </summary>
    private void UpdateMission()
    {
        var progress = _campaignService.GetProgress();
        var current = progress.CurrentMission;
        var last = _localData.Get<UILastDisplayedMission>(UILastDisplayedMissionKey);
        // Another player on this computer may have been further: only real progress is celebrated.
        if (last is { Index: >= 0 } && last.Index < current.Index)
            _missionController.SetMission(progress.Missions[last.Index], last.WavesPassed, current);
        else if (last?.Index == current.Index && last.WavesPassed < current.WavesPassed)
            _missionController.SetMission(current, last.WavesPassed);
        else
            _missionController.SetMission(current);
        // Written in all three cases, and only after the old record was read. The same progress is
        // therefore animated once, and a record that was further ahead is brought back to this
        // player's own progress.
        _localData.Set(UILastDisplayedMissionKey, new UILastDisplayedMission { Index = current.Index, WavesPassed = current.WavesPassed });
    }
}
