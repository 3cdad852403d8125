using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts units that perform a certain action right now, such as a dodge or a reaction to a hit.</summary>
public sealed class UnitActionTypeFilter : IFilter<UnitNetwork>
{
    [field: Authored] public UnitActionTypes Type { get; init; }

    public bool IsMatching(UnitNetwork target) => target.CurrentUnitActionType == Type;
}
