namespace Vortane.Infrastructure;

/// <summary>The template that a pool copies, and the settings of the pool.</summary>
/// <typeparam name="TSource">A template, a component on its root, or an asset that lists several.</typeparam>
public sealed class TemplatePoolConfig<TSource, TConfig> where TConfig : IPoolConfig
{
    [Authored] public TSource TemplateSource;
    [Authored] public TConfig PoolConfig;

    public TemplatePoolConfig(TSource templateSource, TConfig poolConfig)
    {
        TemplateSource = templateSource;
        PoolConfig = poolConfig;
    }

    /// <summary>For content, which sets the fields.</summary>
    private TemplatePoolConfig()
    {
        TemplateSource = default!;
        PoolConfig = default!;
    }
}
