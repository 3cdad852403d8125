/*
 * Adds the ultimate's own conditions to those of ImpactModel.CanExecute.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class UltimateImpactModel(UnitNetworkState unitState, ImpactState impactState, IReadOnlyUnitImpactData data, UnitActionState actionState)
    : ImpactModel(unitState, impactState, data)
{
    /// <summary>
    /// All four must hold: a unit with full energy still cannot cast while it is stunned or busy
    /// with another action.
    /// </summary>
    protected override bool ExecutionConditions =>
        UnitState.IsEnergyFull
        && !UnitState.IsDead
        && UnitState.BehaviourState is not (BehaviourState.Stun or BehaviourState.Dead)
        && actionState.CurrentActionType == UnitActionTypes.None;
}
