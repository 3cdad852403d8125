namespace Vortane.Core.Network.Shared;

/// <inheritdoc cref="IReadOnlyTotemPoolRepository"/>
public sealed class TotemPoolRepository(ITotemTemplateRoster roster, PathPoolConfig poolConfig, ITemplateFactory templateFactory)
    : PoolRepository<uint, Totem>(TemplatePools.Create(roster.Templates, poolConfig, templateFactory, (provider, config) => new TotemPool(provider, config))),
        IReadOnlyTotemPoolRepository;
