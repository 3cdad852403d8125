namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Several ring waves, one after the other.</summary>
public sealed class WaveSpawnerConfig : Asset, INormalised
{
    [Authored] private float _cooldown;

    /// <summary>The pause after each wave.</summary>
    public TimeSpan Cooldown => _cooldown.ToTimeSpan();

    [field: Authored] public int Count { get; init; }

    [field: Authored] public WaveConfig Wave { get; init; } = null!;

    /// <summary>From the start of the first wave to the end of the last.</summary>
    public TimeSpan Duration => Wave.Duration * Count + Cooldown * Math.Max(Count - 1, 0);

    void INormalised.Normalise(string address)
    {
        var seen = new HashSet<WaveSpawnerConfig>();
        for (var next = this; next is not null; next = next.Wave?.DistributingSpawnerConfig)
        {
            if (!seen.Add(next))
                throw new InvalidOperationException("comes back to itself through distributingSpawnerConfig: units would start each other without end.");
        }
    }
}
