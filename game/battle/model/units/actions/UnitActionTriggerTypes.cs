/*
 * Names the kind of hit that UnitActionDamageTrigger tests in its three flags.
 */
namespace Vortane.Core.Battle;

public enum UnitActionTriggerTypes
{
    Damage = 0,
    CriticalDamage = 1,
    FatalDamage = 2,
}
