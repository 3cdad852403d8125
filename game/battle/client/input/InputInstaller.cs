namespace Vortane.Core.Systems.Input;

/// <summary>Lets the local player control the hero. It is run on clients only.</summary>
public sealed class InputInstaller : CustomSceneInstaller
{
    [Authored] private PlayerInput _playerInput = null!;

    public override void InstallBindings()
    {
        Container.Bind<CoreInput>().ToSelf().And<IDisposable>().Single();
        var input = Container.Resolve<CoreInput>();
        input.Enable();
        // When the scene was injected, it had no client yet.
        _playerInput.ComponentConstructor(input);
        Container.Bind<PlayerInput>().ToInstance(_playerInput);
        Container.Bind<PlayerInputAttacher>().ToSelf().Single();
    }
}
