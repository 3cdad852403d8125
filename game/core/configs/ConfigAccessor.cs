/*
 * Takes the first config of the collection once, at construction; an empty collection throws
 * there.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class ConfigAccessor<TConfig>(IConfigCollection<TConfig> configs) : IConfigAccessor<TConfig> where TConfig : IConfig
{
    public TConfig Config { get; } = configs.First();
}
