/*
 * Describes a fixed amount of damage for callers that need an IDamageSource without rules for
 * distance. The shorter constructor passes an empty list of triggers, so its hits make the
 * receiver perform no action.
 */
namespace Vortane.Core.Services;

/// <summary>The same damage at any distance, never critical.</summary>
public readonly struct DamageSourceDTO(float damage, DamageType type, IReadOnlyList<UnitActionDamageTrigger> actionTriggers, float breakShieldChance)
    : IDamageSource
{
    private readonly float _damage = damage;

    public DamageSourceDTO(float damage, DamageType type, float breakShieldChance)
        : this(damage, type, [], breakShieldChance)
    {
    }

    public DamageType Type { get; } = type;
    public float BreakShieldChance { get; } = breakShieldChance;
    public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers { get; } = actionTriggers;
    /// <summary>
    /// With a chance of 0 the calculator never treats the hit as critical, so it does not use the
    /// multiplier below.
    /// </summary>
    public float CriticalDamageChance => 0;
    public float CriticalDamageMultiplier => 0;

    public float GetDamage(float distance) => _damage;

    public float GetDistanceMultiplier(float distance) => 1;
}
