namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyMinePoolRepository"/>
public sealed class MinePoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<Mine, PathPoolConfig>[] pools)
    : PoolRepository<uint, Mine>(TemplatePools.Create(pools, templateFactory, (provider, config) => new MinePool(provider, config))),
        IReadOnlyMinePoolRepository;
