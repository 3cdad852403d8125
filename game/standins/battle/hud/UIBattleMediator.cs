/*
 * Answers for the battle's interface in one object: it hands itself out as HUD, progress bars and
 * input mediator, and the methods asked of the last two do nothing. Its own work is Steer, which
 * EnableGameplayMode and Escape call to switch the hero's input and the cursor together, and the
 * exit button, which leads to the menu.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>
/// The battle's interface, as far as the way out. While the hero is steered the mouse belongs to her; Escape frees it for
/// the button, and gives it back.
/// </summary>
public sealed class UIBattleMediator : SceneComponent, IUIBattleMediator, IHudMediator, ISpecialProgressBarsPanel, IUIPlayerInputMediator
{
    [Authored] private Button _exitButton = null!;
    [Authored] private UIFloatingTextsMediator _floatingTexts = null!;

    private IStateMachine _stateMachine = null!;
    private PlayerInput _input = null!;

    public UnitNetwork? PlayerUnit { get; set; }

    public IHudMediator Hud => this;

    public IUIPlayerInputMediator InputMediator => this;

    public IFloatingTextsMediator FloatingTextsMediator => _floatingTexts;

    ISpecialProgressBarsPanel IHudMediator.SpecialProgressBars => this;

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine, PlayerInput input) => (_stateMachine, _input) = (stateMachine, input);

    /// <summary>
    /// Throws on every read; TryEnableReviveMode tells callers with its false that there is no such
    /// mode to enter.
    /// </summary>
    IUIRevivePanelMediator IUIBattleMediator.RevivePanelMediator => throw new InvalidOperationException("There is no offer to go on yet.");

    public void EnableGameplayMode() => Steer(true);

    public bool TryEnableReviveMode() => false;

    void ISpecialProgressBarsPanel.SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState) { }

    void ISpecialProgressBarsPanel.RemoveObservableUnit() { }

    void IUIPlayerInputMediator.SetActive(bool isActive) { }

    protected override void WhenEnabled() => _exitButton.Clicked.Add(Exit);

    protected override void WhenDisabled()
    {
        _exitButton.Clicked.Remove(Exit);
        // The capture is a setting of the world's input, not of this component, so it would
        // outlast it if not released here.
        World.Input.CaptureCursor = false;
    }

    protected override void Frame()
    {
        // Reads the state from the input object itself, so the toggle stays right if other code
        // has switched it.
        if (World.Input.WasPressed("<Keyboard>/escape"))
            Steer(!_input.SceneObject.Active);
    }

    private void Steer(bool steers)
    {
        // Mobile devices get no capture, but their input object is still switched.
        World.Input.CaptureCursor = steers && !World.Device.IsMobile;
        _input.SceneObject.Active = steers;
    }

    private void Exit()
    {
        _exitButton.IsWaiting = true;
        _stateMachine.EnterMenuAsync().Forget();
    }
}
