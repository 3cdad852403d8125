namespace Vortane.Core.Battle;

/// <summary>The abilities of a unit.</summary>
public interface IReadOnlyUnitImpactRoster
{
    IReadOnlyUnitImpactData Death { get; }
    IReadOnlyUnitImpactData Special { get; }
    IReadOnlyUnitImpactData Ultimate { get; }

    /// <summary>By button; some places may be empty.</summary>
    IReadOnlyList<IReadOnlyUnitImpactData> Abilities { get; }

    /// <summary>Those that there are: death, special, ultimate, then the others.</summary>
    IEnumerable<IReadOnlyUnitImpactData> AllImpacts { get; }
}
