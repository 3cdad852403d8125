namespace Vortane.Core.Battle;

/// <summary>The abilities of a unit.</summary>
public interface IReadOnlyUnitImpactRoster
{
    IReadOnlyUnitImpactData Death { get; }
    IReadOnlyUnitImpactData Special { get; }
    IReadOnlyUnitImpactData Ultimate { get; }

    /// <summary>By button; some slots may be empty.</summary>
    IReadOnlyList<IReadOnlyUnitImpactData> Abilities { get; }

    /// <summary>All that exist: death, special, ultimate, then the others.</summary>
    IEnumerable<IReadOnlyUnitImpactData> AllImpacts { get; }
}
