namespace Vortane.Core.Battle;

/// <summary>The step from one phase of a boss to his next.</summary>
public sealed class UnitPhaseConfig : Asset
{
    [field: Authored] public Conditions ApplyConditions { get; init; } = new();

    [field: Authored] public Actions ApplyActions { get; init; } = new();

    /// <summary>What the unit is from then on.</summary>
    [field: Authored] public UnitConfig UnitConfig { get; init; } = null!;

    public sealed class Conditions
    {
        /// <summary>At this share of his health, or below it, he changes.</summary>
        [field: Authored] public float CurrentHealthRatio { get; init; }
    }

    public sealed class Actions
    {
        [field: Authored] public bool InitEnergy { get; init; }

        /// <summary>The share of all energy that he begins the phase with.</summary>
        [field: Authored] public float InitialEnergyRatio { get; init; }
    }
}
