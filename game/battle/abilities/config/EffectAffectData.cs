namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>What an effect does to each of its targets. Values that belong to another type of affect are read as empty.</summary>
public sealed class EffectAffectData : IEffectAffectBuffData, IDetonationEffectAffectData, IEffectAffectStatData, IEffectAffectGenerationData,
    IEffectAffectUnitActionData, IEffectAffectHealPercentData, IEffectAffectSpawnData, INormalised
{
    private static readonly Type[] allowedTypes =
    [
        typeof(ITrap), typeof(TotemConfig), typeof(MineConfig), typeof(UnitEffectsAreaConfig), typeof(RocketStrikeConfig), typeof(ChainLightningConfig),
        typeof(IWaveSpawner), typeof(ILinkSpawner), typeof(IShield),
    ];

    [Authored] private UnitEffectConfig[] _buffs = [];
    [Authored] private UnitEffectReplacementData[] _unitEffectReplacements = [];
    [Authored] private float _health;
    [Authored] private EffectAffectDurationData _statDurationData = new();
    [Authored] private object? _generatedObject;
    [Authored] private TemplateDistributionData _templateOffsetData = new();
    [Authored] private UnitActionDamageTrigger[] _unitActions = [];
    [Authored] private ImpactAffectSpawnConfig? _spawnConfig;

    public enum AffectType
    {
        Buff = 0,
        Stat = 1,
        Generation = 2,
        Detonation = 3,
        UnitAction = 4,
        HealPercent = 5,
        Spawn = 6,
    }

    public static string TemplateTypeError => $"Supports only: {string.Join(',', allowedTypes.Select(type => type.Name))}";

    /// <summary>How often it is applied to each target.</summary>
    [field: Authored] public CountData RepeatsPerTarget { get; init; } = new();

    [field: Authored] public AffectType Type { get; init; }

    /// <summary>The share of the maximum health that is restored; 1 heals fully.</summary>
    [field: Authored] public float HealPercent { get; init; }

    [field: Authored] public ImpactPredictionData<ImpactAffectPredictionView> Prediction { get; init; }

    public IReadOnlyList<UnitEffectConfig> Buffs => IsBuffUsed ? _buffs : [];

    public IReadOnlyList<UnitEffectReplacementData> UnitEffectReplacements => IsDetonationUsed ? _unitEffectReplacements : [];

    /// <summary>Above 0 it heals, below 0 it hurts.</summary>
    public float Health => IsStatUsed ? _health : 0;

    public EffectAffectDurationData? StatDurationData => IsStatUsed ? _statDurationData : null;

    /// <summary>A config or a template of one of the allowed types.</summary>
    public object? GeneratedObject => IsGeneratedObjectUsed ? _generatedObject : null;

    public IReadOnlyList<Type> AllowedTypes => IsGeneratedObjectUsed ? allowedTypes : [];

    /// <summary>Where the created objects are placed.</summary>
    public TemplateDistributionData? TemplateOffsetData => IsGeneratedObjectUsed ? _templateOffsetData : null;

    public IReadOnlyList<UnitActionDamageTrigger> ActionTriggers => IsUnitActionUsed ? _unitActions : [];

    public ImpactAffectSpawnConfig? SpawnConfig => IsSpawnerUsed ? _spawnConfig : null;

    public bool IsBuffUsed => Type == AffectType.Buff;

    public bool IsStatUsed => Type == AffectType.Stat;

    public bool IsGeneratedObjectUsed => Type == AffectType.Generation;

    public bool IsDetonationUsed => Type == AffectType.Detonation;

    public bool IsUnitActionUsed => Type == AffectType.UnitAction;

    public bool IsHealPercentUsed => Type == AffectType.HealPercent;

    public bool IsSpawnerUsed => Type == AffectType.Spawn;

    /// <summary>
    /// Whether an object can be generated: a config has to be of an allowed type itself, not of one derived from it; a
    /// template needs a component of an allowed type.
    /// </summary>
    public static bool ValidateGeneratedObjectType(object? generatedObject) => generatedObject is not null && Array.Exists(allowedTypes, type =>
        type.IsInterface
            ? generatedObject switch
            {
                SceneObject template => template.GetAll<SceneComponent>().Any(type.IsInstanceOfType),
                SceneComponent component => component.SceneObject.GetAll<SceneComponent>().Any(type.IsInstanceOfType),
                _ => false,
            }
            : generatedObject.GetType() == type);

    void INormalised.Normalise(string address)
    {
        if (IsGeneratedObjectUsed && !ValidateGeneratedObjectType(_generatedObject))
            throw new InvalidOperationException($"can't make {_generatedObject?.ToString() ?? "nothing"}. {TemplateTypeError}");
        if (IsSpawnerUsed && _spawnConfig is null)
            throw new InvalidOperationException("needs a spawnConfig: what it brings.");
        if (RepeatsPerTarget is { IsExactMode: true, ExactCount: < 1 })
            throw new InvalidOperationException("happens 0 times. Give repeatsPerTarget an exactCount of at least 1.");
    }
}
