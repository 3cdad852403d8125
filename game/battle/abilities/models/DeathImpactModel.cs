namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The ability that a unit casts when it dies.</summary>
public sealed class DeathImpactModel(UnitNetworkState unitState, ImpactState impactState, IReadOnlyUnitImpactData data)
    : ImpactModel(unitState, impactState, data)
{
    protected override bool ExecutionConditions => UnitState.IsDead;
}
