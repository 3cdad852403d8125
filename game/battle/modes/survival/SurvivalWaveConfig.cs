namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>One wave: the time before it, and its robots.</summary>
public sealed class SurvivalWaveConfig : INormalised
{
    /// <summary>Seconds.</summary>
    [field: Authored] public float PreparationDuration { get; init; }

    /// <summary>The gates of the scene that may open.</summary>
    [field: Authored] public IReadOnlyList<string> Spawners { get; init; } = [];

    [field: Authored] public bool IsBoss { get; init; }

    [field: Authored] public UnitConfig? Boss { get; init; }

    /// <summary>In a boss wave they come with the boss.</summary>
    [field: Authored] public IReadOnlyList<SurvivalSubwaveConfig> Subwaves { get; init; } = [];

    public SceneObject? GetBossPreview() => Boss?.View?.SceneObject;

    void INormalised.Normalise(string address)
    {
        if (IsBoss && Boss is null)
            throw new InvalidOperationException("is a boss wave without a boss.");
    }
}
