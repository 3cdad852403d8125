namespace Vortane.Core;

/// <summary>Has its say around the loading of a scene.</summary>
public interface ISceneLoadingCallbacks
{
    Task OnSceneLoadingStarting(ISceneData data);

    /// <summary>Runs while the scene is loading already.</summary>
    Task OnSceneLoadingStarted(ISceneData data);

    Task OnSceneLoadingCompleted(ISceneData data);
}
