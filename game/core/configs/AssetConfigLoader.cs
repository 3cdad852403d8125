namespace Vortane.Infrastructure;

/// <summary>Loads all configs with a label, including those that the <see cref="ConfigsRepositoryAsset"/> doesn't list.</summary>
public static class AssetConfigLoader
{
    public static async Task<IReadOnlyList<IConfig>> LoadConfigsAsync(string configsLabel, Action<IConfig> onLoadCallback)
    {
        var configs = await World.Current.Content.LoadLabel<IConfig>(configsLabel);
        configs.ForEach(onLoadCallback);
        return configs;
    }
}
