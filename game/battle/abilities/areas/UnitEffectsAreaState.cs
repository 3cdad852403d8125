namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IUnitEffectsAreaState"/>
public sealed class UnitEffectsAreaState : HostedObjectState<IUnitEffectsArea, UnitEffectsAreaConfig>, IUnitEffectsAreaState;
