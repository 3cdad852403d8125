namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IRocketStrikeTemplateRoster"/>
public sealed class RocketStrikeTemplateRoster(IEnumerable<RocketStrike> templates) : TemplateRoster<RocketStrike>(templates), IRocketStrikeTemplateRoster;
