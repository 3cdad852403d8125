/*
 * Entering the state runs one scene load with three awaited callbacks: before it, once it has been
 * requested, and after it has finished. Leaving the state cancels the token that the loader was
 * given, without waiting for the load to end.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Loads one scene, with callbacks around it.</summary>
public class SceneLoadingState(ISceneLoader sceneLoader) : IState<SceneLoadingState.Args>
{
    private readonly CancellationTokenSource _left = new();

    public virtual async Task EnterAsync(Args args)
    {
        // With no callbacks given, an empty stub takes their place, so the awaits below need no
        // null checks.
        var callbacks = args.Callbacks ?? new StubSceneLoadingCallbacks();
        await callbacks.OnSceneLoadingStarting(args);
        // Kept as a task instead of being awaited here, so that the next callback runs while the
        // scene may still be loading. If this task fails or is cancelled, the later await throws
        // and the completion callback is skipped.
        var loading = sceneLoader.LoadSceneAsync(args, _left.Token);
        await callbacks.OnSceneLoadingStarted(args);
        await loading;
        await callbacks.OnSceneLoadingCompleted(args);
    }

    /// <summary>A scene that is still being loaded must not replace those of the next state.</summary>
    public virtual Task ExitAsync()
    {
        _left.Cancel();
        return Task.CompletedTask;
    }

    public sealed class Args(SceneAssetReference scene, SceneLoad mode, bool setActive, ISceneLoadingCallbacks? callbacks) : ISceneData
    {
        public Args(ISceneData data, ISceneLoadingCallbacks? callbacks) : this(data.Scene, data.Mode, data.SetActive, callbacks) { }

        public SceneAssetReference Scene { get; } = scene;
        public SceneLoad Mode { get; } = mode;
        public bool SetActive { get; } = setActive;
        public ISceneLoadingCallbacks? Callbacks { get; } = callbacks;
    }
}
