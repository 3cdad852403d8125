using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The battle's interface, as far as the way out.</summary>
public sealed class UIBattleMediator : SceneComponent, IUIBattleMediator, IHudMediator, ISpecialProgressBarsPanel
{
    [Authored] private Button _exitButton = null!;

    private IStateMachine _stateMachine = null!;

    public UnitNetwork? PlayerUnit { get; set; }

    public IHudMediator Hud => this;

    ISpecialProgressBarsPanel IHudMediator.SpecialProgressBars => this;

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine) => _stateMachine = stateMachine;

    IUIRevivePanelMediator IUIBattleMediator.RevivePanelMediator => throw new InvalidOperationException("There is no offer to go on yet.");

    public void EnableGameplayMode() { }

    public bool TryEnableReviveMode() => false;

    void ISpecialProgressBarsPanel.SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState) { }

    void ISpecialProgressBarsPanel.RemoveObservableUnit() { }

    protected override void WhenEnabled() => _exitButton.Clicked.Add(Exit);

    protected override void WhenDisabled() => _exitButton.Clicked.Remove(Exit);

    private void Exit()
    {
        _exitButton.IsWaiting = true;
        _stateMachine.EnterMenuAsync().Forget();
    }
}
