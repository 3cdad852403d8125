namespace Vortane.Core.Features.Mode.Base;

/// <summary>Binds a mode's settings and its state, which are in the scene, on both sides.</summary>
public abstract class BattleModeInstaller<TGlobalConfig, TState> : CustomSceneInstaller
    where TGlobalConfig : BattleModeGlobalConfig
    where TState : BattleModeState
{
    [Authored("globalConfig")] private TGlobalConfig _globalConfig = null!;
    [Authored("state")] private TState _state = null!;

    public override void InstallBindings()
    {
        Container.Bind<TGlobalConfig>().ToBoth().ToInstance(_globalConfig);
        Container.Bind<TState>().ToBoth().ToInstance(_state);
    }
}
