namespace Vortane.Infrastructure;

public static class SceneLoaderExtensions
{
    /// <summary>Loads a mission's scenes one after the other, in their order.</summary>
    public static async Task LoadMissionAsync(this ISceneLoader loader, IMissionConfig missionConfig, CancellationToken token = default)
    {
        foreach (var scene in missionConfig.Scenes)
            await loader.LoadSceneAsync(scene, token);
    }
}
