namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyUnitEffectsAreaPoolRepository"/>
public sealed class UnitEffectsAreaPoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<UnitEffectsArea, PathPoolConfig>[] pools)
    : PoolRepository<uint, UnitEffectsArea>(TemplatePools.Create(pools, templateFactory, (provider, config) => new UnitEffectsAreaPool(provider, config))),
        IReadOnlyUnitEffectsAreaPoolRepository;
