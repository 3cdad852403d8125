namespace Vortane.Core.Network.Shared;

/// <summary>Makes the pools of one kind of object: one for each template, found by the asset id that a spawn names.</summary>
internal static class TemplatePools
{
    public static Dictionary<uint, IPool<T>> Create<T>(
        IEnumerable<TemplatePoolConfig<T, PathPoolConfig>> pools, ITemplateFactory templateFactory, Func<ITemplateInstanceProvider<T>, IPoolConfig, IPool<T>> create)
        where T : SceneComponent =>
        pools.ToDictionary(pool => pool.TemplateSource.Get<NetObject>()!.AssetId, pool => create(new DiTemplateInstanceProvider<T>(pool.TemplateSource, templateFactory), pool.PoolConfig));

    /// <summary>Every template gets a pool of its own, all with the same settings.</summary>
    public static Dictionary<uint, IPool<T>> Create<T>(
        IEnumerable<T> templates, PathPoolConfig config, ITemplateFactory templateFactory, Func<ITemplateInstanceProvider<T>, IPoolConfig, IPool<T>> create)
        where T : SceneComponent =>
        Create(templates.Select(template => new TemplatePoolConfig<T, PathPoolConfig>(template, config)), templateFactory, create);

    /// <summary>Binds the roster of the templates, then the pools.</summary>
    public static void Bind<TRoster, TRepository, T>(Container container, TemplatePoolConfig<T, PathPoolConfig>[] pools) where T : SceneComponent
    {
        var templates = Array.ConvertAll(pools, pool => pool.TemplateSource);
        container.Bind<TRoster>().ToInterfaces().WithArgs([templates]).Single();
        container.Bind<TRepository>().ToInterfaces().WithArgs([pools]).Single();
    }
}
