/*
 * Puts a layer of callbacks between the caller's and the base class, which does the loading. The
 * starting and completed steps go on to the caller's callbacks, or to a default that shows the
 * loading screen; the started step saves and logs.
 */
namespace Vortane.Core;

/// <summary>Loads a scene under the loading screen and saves the player's preferences meanwhile.</summary>
public sealed class ClientSceneLoadingState(ISceneLoader sceneLoader, IUIService uiService, World world) : SceneLoadingState(sceneLoader)
{
    private readonly ILogger _logger = LoggerFactory.CreateLogger<ClientSceneLoadingState>();

    public override Task EnterAsync(Args args)
    {
        // Given callbacks replace this default entirely, so a caller that passes its own must show
        // the loading screen itself.
        var callbacks = args.Callbacks ?? new StubSceneLoadingCallbacks
        {
            OnLoadingStarting = async _ =>
            {
                await uiService.ShowAsync<UILoadingScreen>();
                uiService.HideAllExcept<UILoadingScreen>();
            },
        };
        return base.EnterAsync(new Args(args, new StubSceneLoadingCallbacks
        {
            OnLoadingStarting = callbacks.OnSceneLoadingStarting,
            OnLoadingStarted = data =>
            {
                world.Saved.Save();
                _logger.LogInfo($"Started Loading Scene: {data.Scene.Address}");
                _logger.LogInfo("Preferences have been force-saved.");
                return Task.CompletedTask;
            },
            OnLoadingCompleted = data =>
            {
                _logger.LogInfo($"Completed Loading Scene: {data.Scene.Address}");
                return callbacks.OnSceneLoadingCompleted(data);
            },
        }));
    }
}
