namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>A part of a wave. The next one begins when enough of its robots are beaten.</summary>
public sealed class SurvivalSubwaveConfig
{
    /// <summary>The number of gates that open, chosen at random.</summary>
    [field: Authored] public int SpawnersUsage { get; init; } = 3;

    /// <summary>The percentage of its robots that have to be beaten before the next part begins.</summary>
    [field: Authored] public float ContinuationCompletion { get; init; } = 80;

    /// <summary>They come in this order.</summary>
    [field: Authored] public IReadOnlyList<SpawnableGroupData> SpawnableGroups { get; init; } = [];
}
