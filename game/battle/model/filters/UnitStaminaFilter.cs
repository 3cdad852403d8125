/*
 * Tests a unit's stamina through the base class, with MaxStamina as full.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class UnitStaminaFilter : UnitValueFilter
{
    public override bool IsMatching(UnitNetwork target) => IsMatching(target.UnitNetworkState.Stamina, target.UnitNetworkState.MaxStamina);
}
