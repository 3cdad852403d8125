/*
 * Tests a unit's health through the base class, with MaxHealth as full.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class UnitHealthFilter : UnitValueFilter
{
    public override bool IsMatching(UnitNetwork target) => IsMatching(target.UnitNetworkState.Health, target.UnitNetworkState.MaxHealth);
}
