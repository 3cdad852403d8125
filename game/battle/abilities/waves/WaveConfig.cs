namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>One ring wave.</summary>
public sealed class WaveConfig
{
    [field: Authored] public float Radius { get; init; }

    /// <summary>Metres a second.</summary>
    [field: Authored] public float Speed { get; init; }

    [field: Authored] public float Damage { get; init; }

    [field: Authored] public IReadOnlyList<UnitActionDamageTrigger> DamageUnitActions { get; init; } = [];

    /// <summary>The waves that the units it hits send out themselves. The chain has to end somewhere.</summary>
    [field: Authored] public WaveSpawnerConfig? DistributingSpawnerConfig { get; init; }

    public TimeSpan Duration => Speed > 0 ? (Radius / Speed).ToTimeSpan() : TimeSpan.Zero;
}
