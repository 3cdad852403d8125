namespace Vortane.Infrastructure;

/// <summary>Loads all configs that a label names, for whoever needs some that no list holds.</summary>
public static class AssetConfigLoader
{
    public static async Task<IReadOnlyList<IConfig>> LoadConfigsAsync(string configsLabel, Action<IConfig> onLoadCallback)
    {
        var configs = await World.Current.Content.LoadLabel<IConfig>(configsLabel);
        configs.ForEach(onLoadCallback);
        return configs;
    }
}
