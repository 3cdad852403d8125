/*
 * Turns the events of a battle into what the player sees. Public methods change the mode through
 * Enter, or the hero's state through SetHeroDown; both end in Refresh, which works out the panels
 * anew from the stored fields. Frame sets the mouse capture and, when the wait after a fall is
 * over, calls Refresh once more. Once the mode is Finished, Enter and SetHeroDown return at once,
 * so neither can leave it.
 */
namespace Vortane.Core.UI.Battle;

/// <summary>
/// The root of the battle's interface. It stores one mode and the state of the local player's hero; only these decide
/// which panels are visible and whether the mouse is free.
/// </summary>
public sealed class UIBattleMediator : SceneComponent, IUIBattleMediator
{
    /// <summary>Seconds in which players can see how the last hero falls, and who has done it.</summary>
    private const double FallTime = 1.2;

    [Authored, Fill(From.Children, inactive: true)] private UIBattleMenuMediator? _battleMenu;
    [Authored, Fill(From.Children, inactive: true)] private HudMediator _hud = null!;
    [Authored, Fill(From.Children, inactive: true)] private TotemsPanel _totemsPanel = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIFloatingTextsMediator _floatingTextsMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIPlayerInputMediator _inputMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UISurvivalModePanel _survivalModePanel = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIBossPhasesMediator _bossPhasesMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIMissionInfo _missionInfo = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIReanimationMediator _reanimationMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UICameraSwitchMediator _cameraSwitchMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIRevivePanelMediator _revivePanelMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIWinPanelMediator _winPanelMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIVoiceChatSettings _voiceChatSettings = null!;
    [Authored] private SceneUIBarPanel _barPanel = null!;

    private BattleUIMode _mode;
    /// <summary>
    /// Kept apart from the mode and not reset by Enter: if gameplay resumes while this is true, the
    /// reanimation panel is shown instead of the hud until DisableReanimationMode is called.
    /// </summary>
    private bool _isHeroDown;
    private bool _isHeroHelped;

    /// <summary>The time until which no panel covers the fall; 0 if no panel is waiting for it.</summary>
    private double _fallEnd;

    public UnitNetwork? PlayerUnit
    {
        get;
        // A hero may still arrive when the battle is over.
        set => field = IsFinished ? null : value;
    }

    public IHudMediator Hud => _hud;

    public ITotemsPanel TotemsPanel => _totemsPanel;

    public IFloatingTextsMediator FloatingTextsMediator => _floatingTextsMediator;

    public IUIPlayerInputMediator InputMediator => _inputMediator;

    public IUIRevivePanelMediator RevivePanelMediator => _revivePanelMediator;

    public IUIWinPanelMediator WinPanelMediator => _winPanelMediator;

    public UIReanimationMediator ReanimationMediator => _reanimationMediator;

    public UIVoiceChatSettings VoiceChatSettings => _voiceChatSettings;

    public IUIBarPanel<IUIBarPanelItem> BarPanel => _barPanel;

    public UIBattleMenuMediator? BattleMenu => _battleMenu;

    public IUIBossPhasesMediator BossPhasesMediator => _bossPhasesMediator;

    public UISurvivalModePanel SurvivalModePanel => _survivalModePanel;

    public bool IsFinished => _mode == BattleUIMode.Finished;

    /// <summary>The mouse turns the hero, unless something on the screen has to be clicked.</summary>
    private bool TurnsHero =>
        _mode == BattleUIMode.Gameplay && !_isHeroDown && _battleMenu is not { IsAsking: true } && !_voiceChatSettings.SceneObject.Active && !World.Device.IsMobile;

    public void EnableGameplayMode() => Enter(BattleUIMode.Gameplay);

    public void EnableFinishedGameplayMode()
    {
        PlayerUnit = null;
        Enter(BattleUIMode.Finished);
    }

    public bool TryEnableReviveMode()
    {
        // The panel is asked before Enter, so without an offer the mode and a running wait stay as
        // they are.
        if (IsFinished || !_revivePanelMediator.TryShow())
            return false;
        Enter(BattleUIMode.ReviveOffer);
        return true;
    }

    public void EnableReanimationMode(ReanimationModeDTO dto)
    {
        if (IsFinished)
            return;
        // The camera and the layout get their data before SetHeroDown, because its Refresh may
        // enable free switching at once. If the hero is already down and unhelped, the new data is
        // still passed on, but no Refresh follows.
        _cameraSwitchMediator.SetPlayerUnit(dto.PlayerUnit);
        _cameraSwitchMediator.SetNonPlayerUnits(dto.NonPlayerUnits);
        _reanimationMediator.ReanimationLayout.SetProgress(dto.Progress);
        _reanimationMediator.EnableWaitingMode();
        SetHeroDown(isDown: true, isHelped: false);
    }

    public void DisableReanimationMode() => SetHeroDown(isDown: false, isHelped: false);

    public void ActivateReanimationProcess()
    {
        _reanimationMediator.EnableReanimationMode();
        // Passes on the current _isHeroDown, so help alone neither fells the hero nor raises him.
        SetHeroDown(_isHeroDown, isHelped: true);
    }

    /// <summary>
    /// If the hero is still down, Refresh lets the player watch the others again.
    /// </summary>
    public void StopReanimationProcess() => SetHeroDown(_isHeroDown, isHelped: false);

    public void EnableAutoRespawn() => _reanimationMediator.SetAutoRespawn(true);

    public void DisableAutoRespawn() => _reanimationMediator.SetAutoRespawn(false);

    public void ShowMissionInfo(string regionName, string missionName) => _missionInfo.Show(regionName, missionName);

    protected override void WhenCreated()
    {
        // Nothing is shown before the first mode is set.
        _hud.SceneObject.Active = false;
        _inputMediator.SceneObject.Active = false;
        _voiceChatSettings.SceneObject.Active = false;
        if (_battleMenu is not null)
            _battleMenu.SceneObject.Active = false;
    }

    /// <summary>
    /// Frame is what updates the capture, so without this line the mouse could stay captured after
    /// the interface is disabled.
    /// </summary>
    protected override void WhenDisabled() => World.Input.CaptureCursor = false;

    protected override void Frame()
    {
        // Worked out in each frame, because the menu's question and the voice settings can open or
        // close without a Refresh.
        World.Input.CaptureCursor = TurnsHero;
        if (_fallEnd == 0 || World.Clock.Now < _fallEnd)
            return;
        _fallEnd = 0;
        Refresh();
    }

    private void SetHeroDown(bool isDown, bool isHelped)
    {
        if (IsFinished || (_isHeroDown, _isHeroHelped) == (isDown, isHelped))
            return;
        (_isHeroDown, _isHeroHelped) = (isDown, isHelped);
        Refresh();
    }

    /// <summary>
    /// The wait depends on the mode being left, so it is worked out before _mode is overwritten. If
    /// the hero is down in Gameplay and the battle ends at 10 s, _fallEnd becomes 11.2, and the win
    /// panel appears in the first frame at or after that time. From ReviveOffer to Finished it
    /// becomes 0, and the win panel is shown at once.
    /// </summary>
    private void Enter(BattleUIMode mode)
    {
        if (IsFinished)
            return;
        // After a declined offer the fall is long past.
        _fallEnd = _mode == BattleUIMode.Gameplay && _isHeroDown && mode != BattleUIMode.Gameplay ? World.Clock.Now + FallTime : 0;
        _mode = mode;
        // Refresh doesn't touch these settings, so a change of mode closes them here; a hero's
        // fall leaves them open.
        _voiceChatSettings.SceneObject.Active = false;
        Refresh();
    }

    /// <summary>Shows each panel that belongs to the mode, and hides the others.</summary>
    private void Refresh()
    {
        var plays = _mode == BattleUIMode.Gameplay;
        var fights = plays && !_isHeroDown;
        _battleMenu?.SmoothActivator.SetActive(plays);
        _hud.SmoothActivator.SetActive(fights);
        _inputMediator.SmoothActivator.SetActive(fights);
        _reanimationMediator.SmoothActivator.SetActive(plays && _isHeroDown);
        var watches = plays && _isHeroDown && !_isHeroHelped;
        // IsActive limits the calls to real changes, so a further Refresh doesn't enable free
        // switching a second time. When help arrives or gameplay ends, the camera goes back to the
        // player's own hero.
        if (watches && !_cameraSwitchMediator.IsActive)
            _cameraSwitchMediator.EnableFreeSwitchingMode();
        else if (!watches && _cameraSwitchMediator.IsActive)
            _cameraSwitchMediator.EnableOnlyPlayerMode();
        _revivePanelMediator.SmoothActivator.SetActive(_mode == BattleUIMode.ReviveOffer && _fallEnd == 0);
        _winPanelMediator.SmoothActivator.SetActive(IsFinished && _fallEnd == 0);
        _bossPhasesMediator.SceneObject.Active = !IsFinished;
    }
}
