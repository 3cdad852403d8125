namespace Vortane.Infrastructure;

/// <summary>Loads scenes and remembers them, so that the same reference unloads them.</summary>
public interface ISceneLoader
{
    Task LoadSceneAsync(ISceneData data);

    Task LoadSceneAsync(SceneAssetReference scene, SceneLoad mode, bool isActive);

    Task UnloadSceneAsync(ISceneData data);

    /// <summary>Only warns where the scene is not loaded, or was loaded before the last load that replaced everything.</summary>
    Task UnloadSceneAsync(SceneAssetReference scene);
}
