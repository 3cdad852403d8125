namespace Vortane.Core.UI.Battle;

/// <summary>
/// The root of the battle's interface. It keeps one mode; which panels are seen and who has the mouse follows from it here,
/// and nowhere else.
/// </summary>
public sealed class UIBattleMediator : SceneComponent, IUIBattleMediator
{
    [Authored, Fill(From.Children, inactive: true)] private UIBattleMenuMediator? _battleMenu;
    [Authored, Fill(From.Children, inactive: true)] private HudMediator _hud = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIFloatingTextsMediator _floatingTextsMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIPlayerInputMediator _inputMediator = null!;

    private BattleUIMode _mode;

    public UnitNetwork? PlayerUnit { get; set; }

    public IHudMediator Hud => _hud;

    public IFloatingTextsMediator FloatingTextsMediator => _floatingTextsMediator;

    public IUIPlayerInputMediator InputMediator => _inputMediator;

    public IUIRevivePanelMediator RevivePanelMediator => throw new InvalidOperationException("There is no offer to go on yet.");

    public UIBattleMenuMediator? BattleMenu => _battleMenu;

    /// <summary>The mouse turns the hero, unless something on the screen waits for a click.</summary>
    private bool TurnsHero => _mode == BattleUIMode.Gameplay && _battleMenu is not { IsAsking: true } && !World.Device.IsMobile;

    public void EnableGameplayMode() => Enter(BattleUIMode.Gameplay);

    public void EnableFinishedGameplayMode()
    {
        PlayerUnit = null;
        Enter(BattleUIMode.Finished);
    }

    public bool TryEnableReviveMode() => false;

    protected override void WhenCreated()
    {
        // Nothing is seen before the first mode.
        _hud.SceneObject.Active = false;
        _inputMediator.SceneObject.Active = false;
        if (_battleMenu is not null)
            _battleMenu.SceneObject.Active = false;
    }

    protected override void WhenDisabled() => World.Input.CaptureCursor = false;

    protected override void Frame() => World.Input.CaptureCursor = TurnsHero;

    private void Enter(BattleUIMode mode)
    {
        if (_mode == BattleUIMode.Finished)
            return;
        _mode = mode;
        Refresh();
    }

    /// <summary>Shows each panel that belongs to the mode, and hides the others.</summary>
    private void Refresh()
    {
        var fights = _mode == BattleUIMode.Gameplay;
        _battleMenu?.SmoothActivator.SetActive(fights);
        _hud.SmoothActivator.SetActive(fights);
        _inputMediator.SmoothActivator.SetActive(fights);
    }
}
