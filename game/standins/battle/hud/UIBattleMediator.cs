using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The battle's interface, as far as the way out.</summary>
public sealed class UIBattleMediator : SceneComponent
{
    [Authored] private Button _exitButton = null!;

    private IStateMachine _stateMachine = null!;

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine) => _stateMachine = stateMachine;

    protected override void WhenCreated() => _exitButton.Clicked.Add(Exit);

    private void Exit()
    {
        _exitButton.IsWaiting = true;
        _stateMachine.EnterMenuAsync().Forget();
    }
}
