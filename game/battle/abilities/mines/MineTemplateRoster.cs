namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IMineTemplateRoster"/>
public sealed class MineTemplateRoster(IEnumerable<Mine> templates) : TemplateRoster<Mine>(templates), IMineTemplateRoster;
