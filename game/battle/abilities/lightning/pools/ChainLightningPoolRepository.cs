namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyChainLightningPoolRepository"/>
public sealed class ChainLightningPoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<ChainLightning, PathPoolConfig>[] pools)
    : PoolRepository<uint, ChainLightning>(TemplatePools.Create(pools, templateFactory, (provider, config) => new ChainLightningPool(provider, config))),
        IReadOnlyChainLightningPoolRepository;
