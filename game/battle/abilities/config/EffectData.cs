namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>
/// One effect of an ability: how often, at which places, when, in which area round them, and what it does to which
/// targets.
/// </summary>
public sealed class EffectData
{
    [Authored] private EffectAffectData[] _affectData = [];

    /// <summary>Unique within the ability.</summary>
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored("repeats")] public EffectRepeatsData RepeatsData { get; init; } = new();

    [field: Authored("target")] public EffectTargetData TargetData { get; init; } = new();

    [field: Authored("activation")] public EffectActivationData ActivationData { get; init; } = new();

    [field: Authored("area")] public EffectAffectAreaData AffectAreaData { get; init; } = new();

    public IReadOnlyList<EffectAffectData> AffectData
    {
        get => _affectData;
        init => _affectData = [.. value];
    }

    internal bool HasPrediction => AffectAreaData.Prediction.View is not null || Array.Exists(_affectData, affect => affect.Prediction.View is not null);
}
