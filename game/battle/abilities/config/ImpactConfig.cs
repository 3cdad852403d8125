namespace Vortane.Core.Battle.Impact;

/// <summary>An ability: how it is cast, when the AI casts it, and its effects.</summary>
public sealed class ImpactConfig : Asset, INormalised
{
    [Authored] private CastData _castData = new();
    [Authored] private EffectData[] _effects = [];

    /// <summary>Identifies the ability in the state of units, so it has to be unique among the abilities of each unit.</summary>
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public new Term Name { get; init; }

    [field: Authored] public Term Description { get; init; }

    [field: Authored] public Sprite? Icon { get; init; }

    public CastData CastData
    {
        init => _castData = value;
    }

    [field: Authored("aiConditions")] public ImpactAIConditions AIConditions { get; init; } = new();

    /// <summary>Whether players see a preview of it on the ground while they aim it.</summary>
    public bool HasPrediction { get; private set; }

    public IReadOnlyList<EffectData> Effects
    {
        get => _effects;
        init => _effects = [.. value];
    }

    public bool CanMove => _castData.CanMove;

    /// <summary>A unit that may move may turn too.</summary>
    public bool CanRotate => _castData.CanMove || _castData.CanRotate;

    public TimeSpan CastDuration => _castData.Duration.ToTimeSpan();

    public bool WaitEffects => _castData.WaitEffects;

    public override string ToString() => Id ?? base.ToString();

    void INormalised.Normalise(string address)
    {
        HasPrediction = Array.Exists(_effects, effect => effect.HasPrediction);
        if (_effects.GroupBy(effect => effect.Id).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw new InvalidOperationException($"has two effects '{twice.Key}'; events name them by their identifier.");
    }
}
