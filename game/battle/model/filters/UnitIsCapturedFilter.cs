using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts either captured units or free ones.</summary>
public sealed class UnitIsCapturedFilter : IFilter<UnitNetwork>
{
    [field: Authored] public bool IsCaptured { get; init; }

    public bool IsMatching(UnitNetwork target) => target.UnitNetworkState.IsCaptured == IsCaptured;
}
