/*
 * Compares for equality with one authored type, whereas UnitFilterParams combines flags to accept
 * several.
 */
using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts the units of one side.</summary>
public sealed class UnitTypeFilter : IFilter<UnitNetwork>
{
    [field: Authored] public BattleUnitType Type { get; init; }

    public bool IsMatching(UnitNetwork target) => target.UnitType == Type;
}
