/*
 * Tests a unit's energy through the base class, with MaxEnergy as full.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class UnitEnergyFilter : UnitValueFilter
{
    public override bool IsMatching(UnitNetwork target) => IsMatching(target.UnitNetworkState.Energy, target.UnitNetworkState.MaxEnergy);
}
