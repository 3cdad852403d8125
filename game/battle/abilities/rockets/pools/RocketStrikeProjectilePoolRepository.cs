namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyRocketStrikeProjectilePoolRepository"/>
public sealed class RocketStrikeProjectilePoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<RocketStrikeProjectile, PathPoolConfig>[] pools)
    : PoolRepository<uint, RocketStrikeProjectile>(TemplatePools.Create(pools, templateFactory, (provider, config) => new RocketStrikeProjectilePool(provider, config))),
        IReadOnlyRocketStrikeProjectilePoolRepository;
