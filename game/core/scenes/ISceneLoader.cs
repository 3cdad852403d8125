namespace Vortane.Infrastructure;

/// <summary>Loads scenes and remembers them by their reference, which also unloads them.</summary>
public interface ISceneLoader
{
    /// <param name="token">If it is cancelled before the scene has been read, the present scenes stay as they are.</param>
    Task LoadSceneAsync(ISceneData data, CancellationToken token = default);

    /// <inheritdoc cref="LoadSceneAsync(ISceneData, CancellationToken)"/>
    Task LoadSceneAsync(SceneAssetReference scene, SceneLoad mode, bool isActive, CancellationToken token = default);

    Task UnloadSceneAsync(ISceneData data);

    /// <summary>Only warns when the scene is not loaded, or was loaded before the last load that replaced all scenes.</summary>
    Task UnloadSceneAsync(SceneAssetReference scene);
}
