/*
 * Restricts the special ability to living units, on top of the checks in ImpactModel.CanExecute.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class SpecialImpactModel(UnitNetworkState unitState, ImpactState impactState, IReadOnlyUnitImpactData data)
    : ImpactModel(unitState, impactState, data)
{
    protected override bool ExecutionConditions => !UnitState.IsDead;
}
