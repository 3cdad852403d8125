/*
 * Holds the authored values of a barrel's explosion and offers them through IDamageSource alone,
 * as every member of that interface is implemented explicitly. BarrelNetwork hands it to the
 * damage service for each target that its explosion reaches and that matches the filter stored
 * beside it.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>The explosion of a barrel: its damage is the same at any distance.</summary>
public sealed class BarrelDamageSource : IDamageSource
{
    [Authored] private DamageType _damageType;
    [Authored] private float _damage;
    [Authored] private float _distanceMultiplier = 1;
    [Authored] private float _breakShieldChance;
    [Authored] private float _criticalDamageChance;
    [Authored] private float _criticalDamageMultiplier;
    [Authored] private List<UnitActionDamageTrigger> _triggers = [];

    DamageType IDamageSource.Type => _damageType;
    float IDamageSource.BreakShieldChance => _breakShieldChance;
    float IDamageSource.CriticalDamageChance => _criticalDamageChance;
    float IDamageSource.CriticalDamageMultiplier => _criticalDamageMultiplier;
    IReadOnlyList<UnitActionDamageTrigger> IDamageSource.UnitActionDamageTriggers => _triggers;

    float IDamageSource.GetDamage(float distance) => _damage;

    /// <summary>
    /// The distance is ignored here too: with the default value the answer is 1 at 0 as well as at
    /// 10.
    /// </summary>
    float IDamageSource.GetDistanceMultiplier(float distance) => _distanceMultiplier;
}
