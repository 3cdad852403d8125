using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Whether something holds the unit.</summary>
public sealed class UnitIsCapturedFilter : IFilter<UnitNetwork>
{
    [field: Authored] public bool IsCaptured { get; init; }

    public bool IsMatching(UnitNetwork target) => target.UnitNetworkState.IsCaptured == IsCaptured;
}
