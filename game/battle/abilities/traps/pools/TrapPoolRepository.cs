namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyTrapPoolRepository"/>
public sealed class TrapPoolRepository(ITrapTemplateRoster roster, PathPoolConfig poolConfig, ITemplateFactory templateFactory)
    : PoolRepository<uint, Trap>(TemplatePools.Create(roster.Templates, poolConfig, templateFactory, (provider, config) => new TrapPool(provider, config))),
        IReadOnlyTrapPoolRepository;
