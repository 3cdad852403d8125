/*
 * Names the numbers of a unit that modifications refer to. A member's number is sent as one byte
 * and its name becomes part of a translation key, so changing either affects the network format or
 * the texts.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>What upgrades, equipment and cards can change in a unit.</summary>
public enum UnitProperty
{
    /// <summary>
    /// Also the property that an empty modification reports.
    /// </summary>
    Health = 0,
    Energy = 1,
    Stamina = 2,
    MoveSpeed = 3,
    TurnSpeed = 4,
    HealthRecoverySpeed = 5,
    EnergyRecoverySpeed = 6,
    StaminaRecoverySpeed = 7,
    MeleeDamage = 8,
    MeleeAttackTime = 9,
    MeleeAttackCooldown = 10,
    MeleeCriticalChance = 11,
    MeleeCriticalDamageMult = 12,
    RangeDamage = 13,
    RangeAttackTime = 14,
    RangeAttackCooldown = 15,
    RangeCriticalChance = 16,
    RangeCriticalDamageMult = 17,
    RangeReloadDuration = 18,
    RangePatronsCount = 19,
    Defense = 20,
}
