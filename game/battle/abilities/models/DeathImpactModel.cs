namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit still does when it dies.</summary>
public sealed class DeathImpactModel(UnitNetworkState unitState, ImpactState impactState, IReadOnlyUnitImpactData data)
    : ImpactModel(unitState, impactState, data)
{
    protected override bool ExecutionConditions => UnitState.IsDead;
}
