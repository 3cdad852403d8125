using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Whether the unit belongs to the local player.</summary>
public sealed class UnitLocalPlayerFilter : IFilter<UnitNetwork>
{
    [field: Authored] public bool IsLocalPlayer { get; init; }

    public bool IsMatching(UnitNetwork target) => target.IsLocalPlayer == IsLocalPlayer;
}
