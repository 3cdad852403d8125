/*
 * Gives affect handlers narrow, read-only views of an effect's settings: a base without members,
 * and one interface for each set of values. These derive from the base and not from one another,
 * so one data class can implement several of them.
 */
namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>The data that the handler of one kind of affect needs; each kind has its own interface.</summary>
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
    /// <summary>
    /// May be null, so a reader has to check before using it.
    /// </summary>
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
