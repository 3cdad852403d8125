using Corestone.Runtime.FSM;
namespace Vortane.Core;

/// <summary>Loads one scene, with callbacks around it.</summary>
public class SceneLoadingState(ISceneLoader sceneLoader) : IState<SceneLoadingState.Args>
{
    public virtual async Task EnterAsync(Args args)
    {
        var callbacks = args.Callbacks ?? new StubSceneLoadingCallbacks();
        await callbacks.OnSceneLoadingStarting(args);
        var loading = sceneLoader.LoadSceneAsync(args);
        await callbacks.OnSceneLoadingStarted(args);
        await loading;
        await callbacks.OnSceneLoadingCompleted(args);
    }

    public virtual Task ExitAsync() => Task.CompletedTask;

    public sealed class Args(SceneAssetReference scene, SceneLoad mode, bool setActive, ISceneLoadingCallbacks? callbacks) : ISceneData
    {
        public Args(ISceneData data, ISceneLoadingCallbacks? callbacks) : this(data.Scene, data.Mode, data.SetActive, callbacks) { }

        public SceneAssetReference Scene { get; } = scene;
        public SceneLoad Mode { get; } = mode;
        public bool SetActive { get; } = setActive;
        public ISceneLoadingCallbacks? Callbacks { get; } = callbacks;
    }
}
