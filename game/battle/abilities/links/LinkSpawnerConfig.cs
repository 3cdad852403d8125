namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Which units a link connects, and the effects that each gets.</summary>
public sealed class LinkSpawnerConfig : Asset, INormalised
{
    [Authored] private float _duration;
    [Authored] private EffectsByCount[] _effects = [];
    private Dictionary<int, IReadOnlyList<UnitEffectConfig>>? _effectsRuntimeCache;

    [field: Authored] public float Radius { get; init; }

    public TimeSpan Duration => _duration.ToTimeSpan();

    /// <summary>If it is null, every unit is accepted.</summary>
    [field: Authored] public UnitFilterParams? FilterParams { get; init; }

    /// <summary>The config for the spawners on linked units; without it only the first spawner makes links.</summary>
    [field: Authored] public LinkSpawnerConfig? DistributingConfig { get; init; }

    /// <summary>By the number of links. Only numbers with an entry of their own give effects.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<UnitEffectConfig>> Effects =>
        _effectsRuntimeCache ??= _effects.ToDictionary(entry => entry.Count, entry => (IReadOnlyList<UnitEffectConfig>)entry.Effects);

    public bool ValidateEffectCounts()
    {
        for (var i = 1; i < _effects.Length; i++)
        {
            if (_effects[i].Count <= _effects[i - 1].Count)
                return false;
        }

        return true;
    }

    void INormalised.Normalise(string address)
    {
        _effects = [.. _effects.OrderBy(entry => entry.Count)];
        _effectsRuntimeCache = null;
        if (!ValidateEffectCounts())
            throw new InvalidOperationException("has two lists of effects for one number of links.");
    }

    public sealed class EffectsByCount
    {
        [field: Authored] public int Count { get; init; }

        [field: Authored] public UnitEffectConfig[] Effects { get; init; } = [];
    }
}
