namespace Vortane.Core.Battle;

/// <summary>The actions of units: reactions to hits, ways to fall, the dodge.</summary>
public enum UnitActionTypes
{
    None = 0,
    LowDamage = 10,
    MiddleDamage = 11,
    PowerDamage = 12,
    UltraDamage = 13,
    LowFatalDamage = 20,
    MiddleFatalDamage = 21,
    PowerFatalDamage = 22,
    Dodge = 50,
}
