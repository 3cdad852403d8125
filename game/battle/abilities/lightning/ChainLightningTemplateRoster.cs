namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IChainLightningTemplateRoster"/>
public sealed class ChainLightningTemplateRoster(IEnumerable<ChainLightning> templates) : TemplateRoster<ChainLightning>(templates), IChainLightningTemplateRoster;
