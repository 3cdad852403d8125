/*
 * Fills the main menu from the campaign, inventory, player and currency services each time it is
 * enabled, and turns a press on the play button into an attempt to start a battle. The injected
 * services have to be in place before the screen is enabled. While it is enabled it listens for
 * currency changes, so the energy shown follows the balance. The reconnect dialog is independent
 * of this and is opened from outside.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>The main menu, as far as a battle can be started from it.</summary>
[UIScreenTemplate("UIMainScreen")]
public sealed class UIMainScreen : UIScreen
{
    [Authored] private Button _playButton = null!;
    [Authored] private LocalText _missionTitle = null!;
    [Authored] private Image _missionPicture = null!;
    [Authored] private LocalText _heroName = null!;
    [Authored] private Text _nickname = null!;
    [Authored] private Text _energy = null!;
    [Authored] private Text _price = null!;
    [Authored] private UIModalViewMediator _reconnectDialog = null!;

    private BattleStartService _battleStart = null!;
    private CampaignService _campaign = null!;
    private PlayerService _player = null!;
    private InventoryFacade _inventory = null!;
    private CurrencyService _currencies = null!;
    private EnergyModel _energyModel = null!;

    [Inject]
    public void ComponentConstructor(
        BattleStartService battleStart, CampaignService campaign, PlayerService player, InventoryFacade inventory, CurrencyService currencies, EnergyModel energyModel)
    {
        _battleStart = battleStart;
        _campaign = campaign;
        _player = player;
        _inventory = inventory;
        _currencies = currencies;
        _energyModel = energyModel;
    }

    /// <summary>
    /// Both buttons close the dialog, but only the green one calls onAccept. It closes first, so a
    /// callback that shows the dialog again isn't undone by the closing.
    /// </summary>
    public void ShowReconnectDialog(Action onAccept)
    {
        _reconnectDialog.SmoothActivator.Activate();
        _reconnectDialog.SetTitle("Connection error");
        _reconnectDialog.SetupGreyButton("Exit", () => _reconnectDialog.SmoothActivator.Deactivate());
        _reconnectDialog.SetupGreenButton("Reconnect", () =>
        {
            _reconnectDialog.SmoothActivator.Deactivate();
            onAccept();
        });
    }

    protected override void WhenCreated() => _playButton.Clicked.Add(Play);

    protected override void WhenEnabled()
    {
        var mission = _campaign.GetProgress().CurrentMission.Config;
        _missionTitle.Term = mission.Name;
        _missionPicture.Sprite = mission.Icon;
        // Without a selected hero the label keeps the text it had.
        if (_inventory.GetSelectedHero() is { } hero)
            _heroName.Term = hero.Config.Name;
        _nickname.Content = _player.GetNickname().Nickname;
        _price.Content = _energyModel.Config.EnergyForBattle.ToString();
        // The event reports only later changes, hence the direct call of ShowEnergy below.
        // WhenDisabled has to remove the handler, or each reopening would add another one.
        _currencies.Changed += OnCurrencyChanged;
        ShowEnergy();
    }

    protected override void WhenDisabled() => _currencies.Changed -= OnCurrencyChanged;

    /// <summary>
    /// The id isn't checked: a change of any currency rereads the energy balance, which costs
    /// little and is right for each of them.
    /// </summary>
    private void OnCurrencyChanged(string id, long balance) => ShowEnergy();

    private void Play()
    {
        // A second press while the battle is being prepared must not cost a second time.
        if (_battleStart.TryStart())
            _playButton.IsWaiting = true;
        else
            PointAtEnergy();
        ShowEnergy();
    }

    /// <summary>Says what is missing: the balance turns red and nods.</summary>
    private void PointAtEnergy()
    {
        _energy.ColorRole = "bad";
        var panel = _energy.Transform.Parent!;
        // A nod cut off halfway would leave the panel enlarged, and the next one would take that
        // as its resting size. So a running one is brought to its end first.
        World.Tweens.CompleteAll(panel);
        // Four passes of 0.1 seconds go to 1.15 and back twice, so after 0.4 seconds the panel has
        // its old size again.
        panel.ScaleTo(1.15f, 0.1).Looped(4, LoopKind.ThereAndBack).Unscaled().OnEnd(() => _energy.ColorRole = null);
    }

    private void ShowEnergy() => _energy.Content = _currencies.Get(_energyModel.Config.CurrencyId).Count.ToString();
}
