namespace Vortane.Infrastructure;

/// <summary>Loads scenes and remembers them, so that the same reference unloads them.</summary>
public interface ISceneLoader
{
    /// <param name="token">Cancelled before the scene has been read, it keeps the present scenes as they are.</param>
    Task LoadSceneAsync(ISceneData data, CancellationToken token = default);

    /// <inheritdoc cref="LoadSceneAsync(ISceneData, CancellationToken)"/>
    Task LoadSceneAsync(SceneAssetReference scene, SceneLoad mode, bool isActive, CancellationToken token = default);

    Task UnloadSceneAsync(ISceneData data);

    /// <summary>Only warns where the scene is not loaded, or was loaded before the last load that replaced everything.</summary>
    Task UnloadSceneAsync(SceneAssetReference scene);
}
