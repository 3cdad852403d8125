/*
 * Loads scenes by address and keeps each resulting handle in a dictionary, because unloading needs
 * the handle while callers only have the reference.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class AssetSceneLoader(ILogger<AssetSceneLoader> logger, World world) : ISceneLoader
{
    private readonly ILogger<AssetSceneLoader> _logger = logger;
    private readonly Dictionary<string, Scene> _loadedScenes = [];

    public Task LoadSceneAsync(ISceneData data, CancellationToken token = default) =>
        LoadSceneAsync(data.Scene, data.Mode, data.SetActive, token);

    public async Task LoadSceneAsync(SceneAssetReference scene, SceneLoad mode, bool isActive, CancellationToken token = default)
    {
        var loaded = await world.Scenes.Load(scene.Address, mode, isActive, token: token);
        // A single load replaces all scenes, so the old handles are stale. They are dropped only
        // after the await: a load that throws or is cancelled leaves the record as it was.
        if (mode == SceneLoad.Single)
            _loadedScenes.Clear();
        _loadedScenes[scene.Address] = loaded;
    }

    public Task UnloadSceneAsync(ISceneData data) => UnloadSceneAsync(data.Scene);

    public Task UnloadSceneAsync(SceneAssetReference scene)
    {
        // Removing the entry first makes a second unload of the same address only warn.
        if (_loadedScenes.Remove(scene.Address, out var loaded))
            world.Scenes.Unload(loaded);
        else
            _logger.LogWarning($"Scene instance for '{scene.Address}' not found.");
        return Task.CompletedTask;
    }
}
