namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IUnitEffectsAreaTemplateRoster"/>
public sealed class UnitEffectsAreaTemplateRoster(IEnumerable<UnitEffectsArea> templates) : TemplateRoster<UnitEffectsArea>(templates), IUnitEffectsAreaTemplateRoster;
