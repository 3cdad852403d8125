using Corestone.Runtime.FSM;

namespace Vortane.Core.UI.Battle;

/// <summary>
/// The root of the battle's interface. It keeps one mode and whether the hero is down; which panels are seen and who has
/// the mouse follows from these in one place, <see cref="Refresh"/>.
/// </summary>
public sealed class UIBattleMediator : SceneComponent, IUIBattleMediator
{
    [Authored, Fill(From.Children, inactive: true)] private HudMediator _hud = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIFloatingTextsMediator _floatingTextsMediator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIPlayerInputMediator _inputMediator = null!;
    [Authored] private Button _exitButton = null!;

    private IStateMachine _stateMachine = null!;
    private PlayerInput _input = null!;
    private BattleUIMode _mode;
    private bool _isMouseFree;

    public UnitNetwork? PlayerUnit { get; set; }

    public IHudMediator Hud => _hud;

    public IFloatingTextsMediator FloatingTextsMediator => _floatingTextsMediator;

    public IUIPlayerInputMediator InputMediator => _inputMediator;

    public IUIRevivePanelMediator RevivePanelMediator => throw new InvalidOperationException("There is no offer to go on yet.");

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine, PlayerInput input) => (_stateMachine, _input) = (stateMachine, input);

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
        _exitButton.SceneObject.Active = false;
    }

    protected override void WhenEnabled() => _exitButton.Clicked.Add(Exit);

    protected override void WhenDisabled()
    {
        _exitButton.Clicked.Remove(Exit);
        World.Input.CaptureCursor = false;
    }

    protected override void Frame()
    {
        if (_mode != BattleUIMode.Gameplay || !World.Input.WasPressed("<Keyboard>/escape"))
            return;
        _isMouseFree = !_isMouseFree;
        Refresh();
    }

    private void Enter(BattleUIMode mode)
    {
        if (_mode == BattleUIMode.Finished)
            return;
        _mode = mode;
        _isMouseFree = false;
        Refresh();
    }

    /// <summary>Shows each panel that belongs to the mode, hides the others, and gives the mouse to the hero or to what wants clicks.</summary>
    private void Refresh()
    {
        var fights = _mode == BattleUIMode.Gameplay;
        _exitButton.SceneObject.Active = fights;
        _hud.SmoothActivator.SetActive(fights);
        _inputMediator.SmoothActivator.SetActive(fights);

        var steers = fights && !_isMouseFree;
        World.Input.CaptureCursor = steers && !World.Device.IsMobile;
        _input.SceneObject.Active = steers;
    }

    private void Exit()
    {
        _exitButton.IsWaiting = true;
        _stateMachine.EnterMenuAsync().Forget();
    }
}
