namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IRocketStrikeProjectileTemplateRoster"/>
public sealed class RocketStrikeProjectileTemplateRoster(IEnumerable<RocketStrikeProjectile> templates) : TemplateRoster<RocketStrikeProjectile>(templates), IRocketStrikeProjectileTemplateRoster;
