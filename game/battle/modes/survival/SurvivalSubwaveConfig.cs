namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>A part of a wave. The next one comes when enough of it is gone.</summary>
public sealed class SurvivalSubwaveConfig
{
    /// <summary>So many gates of the wave open, chosen by chance.</summary>
    [field: Authored] public int SpawnersUsage { get; init; } = 3;

    /// <summary>Per cent that have to be beaten before the next one comes.</summary>
    [field: Authored] public float ContinuationCompletion { get; init; } = 80;

    /// <summary>They come in this order.</summary>
    [field: Authored] public IReadOnlyList<SpawnableGroupData> SpawnableGroups { get; init; } = [];
}
