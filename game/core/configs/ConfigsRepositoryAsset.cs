namespace Vortane.Infrastructure;

/// <summary>
/// Lists every config that the game looks up by its type. The list's order is the order of every collection, and
/// decides which config an <see cref="IConfigAccessor{TConfig}"/> gives.
/// </summary>
public sealed class ConfigsRepositoryAsset : Asset
{
    [Authored] private IConfig[] _configs = [];

    public ConfigsRepositoryAsset()
    {
    }

    public ConfigsRepositoryAsset(params IConfig[] configs) => _configs = configs;

    /// <summary>A config that is listed by itself before its folder comes before the others of that folder.</summary>
    public IEnumerable<IConfig> Configs => _configs.Distinct();
}
