using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit suffers or does right now.</summary>
public sealed class UnitActionTypeFilter : IFilter<UnitNetwork>
{
    [field: Authored] public UnitActionTypes Type { get; init; }

    public bool IsMatching(UnitNetwork target) => target.CurrentUnitActionType == Type;
}
