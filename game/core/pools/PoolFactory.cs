namespace Vortane.Infrastructure;

public static class PoolFactory
{
    /// <summary>A pool of plain copies that come back by themselves.</summary>
    public static AutoReleasingScenePool<T> CreateDefaultAutoReleasingPool<T, TConfig>(TemplatePoolConfig<T, TConfig> config)
        where T : SceneComponent, IPoolObject, IAutoReleased
        where TConfig : IPoolConfig =>
        new(new TemplateInstanceProvider<T>(config.TemplateSource), config.PoolConfig);
}
