using Corestone.Runtime.ObjectFilter;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Accepts either the local player's unit or all others.</summary>
public sealed class UnitLocalPlayerFilter : IFilter<UnitNetwork>
{
    [field: Authored] public bool IsLocalPlayer { get; init; }

    public bool IsMatching(UnitNetwork target) => target.IsLocalPlayer == IsLocalPlayer;
}
