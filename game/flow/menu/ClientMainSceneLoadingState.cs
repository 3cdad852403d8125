/*
 * Delegates to a ClientSceneLoadingState of its own, giving it the roster's main scene.
 * MenuExtensions.EnterMenuAsync enters this state first and GameMainClientState after it, so that
 * the menu opens on its own scene.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Loads the menu's scene. Every way back to the menu leads through this state.</summary>
public sealed class ClientMainSceneLoadingState(
    ISceneLoader sceneLoader,
    IUIService uiService,
    IConfigAccessor<GamePlayScenesRoster> scenesRoster,
    World world) : IState, IState<ISceneLoadingCallbacks?>
{
    private readonly ClientSceneLoadingState _sceneLoadingState = new(sceneLoader, uiService, world);
    private readonly GamePlayScenesRoster _scenesRoster = scenesRoster.Config;

    /// <summary>
    /// Null callbacks make the inner state show the loading screen itself.
    /// </summary>
    public Task EnterAsync() => EnterAsync(null);

    public Task EnterAsync(ISceneLoadingCallbacks? callbacks) =>
        EnterInternalAsync(new SceneLoadingState.Args(_scenesRoster.MainScene, callbacks));

    public Task ExitAsync() => _sceneLoadingState.ExitAsync();

    private async Task EnterInternalAsync(SceneLoadingState.Args args)
    {
        await _sceneLoadingState.EnterAsync(args);
        // Runs only if the inner state's entry has succeeded.
        PhysicHelper.Forget(world);
    }
}
