namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyRocketStrikePoolRepository"/>
public sealed class RocketStrikePoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<RocketStrike, PathPoolConfig>[] pools)
    : PoolRepository<uint, RocketStrike>(TemplatePools.Create(pools, templateFactory, (provider, config) => new RocketStrikePool(provider, config))),
        IReadOnlyRocketStrikePoolRepository;
