namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>What those who carry out one kind of affect need to know of it; each kind has a view of its own.</summary>
public interface ITypeEffectAffectData;

public interface IEffectAffectBuffData : ITypeEffectAffectData
{
    IReadOnlyList<UnitEffectConfig> Buffs { get; }
}

public interface IDetonationEffectAffectData : ITypeEffectAffectData
{
    IReadOnlyList<UnitEffectReplacementData> UnitEffectReplacements { get; }
}

public interface IEffectAffectStatData : ITypeEffectAffectData
{
    float Health { get; }
    EffectAffectDurationData? StatDurationData { get; }
}

public interface IEffectAffectGenerationData : ITypeEffectAffectData
{
    object? GeneratedObject { get; }
    IReadOnlyList<Type> AllowedTypes { get; }
    TemplateDistributionData? TemplateOffsetData { get; }
}

public interface IEffectAffectUnitActionData : ITypeEffectAffectData
{
    IReadOnlyList<UnitActionDamageTrigger> ActionTriggers { get; }
}

public interface IEffectAffectHealPercentData : ITypeEffectAffectData
{
    float HealPercent { get; }
}

public interface IEffectAffectSpawnData : ITypeEffectAffectData
{
    ImpactAffectSpawnConfig? SpawnConfig { get; }
}
