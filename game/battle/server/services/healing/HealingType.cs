/*
 * Tells listeners of Healed what kind of healing a unit received.
 */
namespace Vortane.Core.Services;

public enum HealingType : byte
{
    AutoRecovery = 0,
    Ability = 1,
    Extra = 2,
    Vampirism = 3,
}
