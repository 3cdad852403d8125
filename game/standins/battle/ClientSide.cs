/*
 * Connects units to the client's network and the exit button to the menu. UnitSpawner registers
 * how a unit is copied from the template and how it is destroyed, until it is disposed;
 * UIBattleMediator listens to its button only while enabled.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Makes the client's copies of units.</summary>
public sealed class UnitSpawner : IDisposable
{
    /// <summary>
    /// Held so that Dispose unregisters from the same world in which the constructor registered.
    /// </summary>
    private readonly World _world = World.Current;
    private readonly UnitNetwork _template;

    public UnitSpawner(UnitNetwork template, Container container)
    {
        _template = template;
        _world.Network.Client.Register(template.NetObject, _ => container.Copy(template).SceneObject, unit => unit.Destroy());
    }

    public void Dispose() => _world.Network.Client.Unregister(_template.NetObject);
}

/// <summary>The battle's interface, as far as the way out.</summary>
public sealed class UIBattleMediator : SceneComponent
{
    [Authored] private Button _exitButton = null!;

    private IStateMachine _stateMachine = null!;

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine) => _stateMachine = stateMachine;

    protected override void WhenEnabled() => _exitButton.Clicked.Add(Exit);

    protected override void WhenDisabled() => _exitButton.Clicked.Remove(Exit);

    private void Exit()
    {
        // Set before the change of state begins, which then runs on without being awaited.
        _exitButton.IsWaiting = true;
        _stateMachine.EnterMenuAsync().Forget();
    }
}
