namespace Vortane.Core;

/// <summary>Extra work before, during and after the loading of a scene.</summary>
public interface ISceneLoadingCallbacks
{
    Task OnSceneLoadingStarting(ISceneData data);

    /// <summary>Runs while the scene is being loaded.</summary>
    Task OnSceneLoadingStarted(ISceneData data);

    Task OnSceneLoadingCompleted(ISceneData data);
}
