namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Which units a link ties together, and what each gets for it.</summary>
public sealed class LinkSpawnerConfig : Asset, INormalised
{
    [Authored] private float _duration;
    [Authored] private EffectsByCount[] _effects = [];
    private Dictionary<int, IReadOnlyList<UnitEffectConfig>>? _effectsRuntimeCache;

    [field: Authored] public float Radius { get; init; }

    public TimeSpan Duration => _duration.ToTimeSpan();

    /// <summary>None lets everybody in.</summary>
    [field: Authored] public UnitFilterParams? FilterParams { get; init; }

    /// <summary>What the linked carry on to others; without it only the first one ties.</summary>
    [field: Authored] public LinkSpawnerConfig? DistributingConfig { get; init; }

    /// <summary>By the number of links. Each number that shall give something needs an entry of its own.</summary>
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
