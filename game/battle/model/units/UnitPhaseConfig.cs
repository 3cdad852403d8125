namespace Vortane.Core.Battle;

/// <summary>The step from one phase of a boss to the next.</summary>
public sealed class UnitPhaseConfig : Asset
{
    [field: Authored] public Conditions ApplyConditions { get; init; } = new();

    [field: Authored] public Actions ApplyActions { get; init; } = new();

    /// <summary>
    /// The unit's config from then on. Another gun changes the damage, the reach and the rhythm, but the bullets keep the
    /// number, scatter and speed of the first gun.
    /// </summary>
    [field: Authored] public UnitConfig UnitConfig { get; init; } = null!;

    public sealed class Conditions
    {
        /// <summary>The phase ends at this share of its health.</summary>
        [field: Authored] public float CurrentHealthRatio { get; init; }
    }

    public sealed class Actions
    {
        [field: Authored] public bool InitEnergy { get; init; }

        /// <summary>The share of all energy that the boss has when the phase begins.</summary>
        [field: Authored] public float InitialEnergyRatio { get; init; }
    }
}
