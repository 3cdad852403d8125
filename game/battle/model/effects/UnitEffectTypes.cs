namespace Vortane.Core.Battle;

/// <summary>What a status effect does. The comment of each type names the fields of the config that it uses.</summary>
public enum UnitEffectTypes
{
    /// <summary>The unit under this effect attacks the one that cast it.</summary>
    Aggro = 1,

    Stun = 2,

    /// <summary>Value.</summary>
    MoveSpeedMultiplier = 10,

    /// <summary>Value.</summary>
    AttackMultiplier = 11,

    /// <summary>Value.</summary>
    AttackCooldownMultiplier = 12,

    /// <summary>Value.</summary>
    EnergyAccumulationMultiplier = 13,

    /// <summary>DamageZones.</summary>
    DamageZone = 30,

    PiercingBullets = 31,
    DisableEnergyAccumulation = 32,

    /// <summary>Value: the number of magazines.</summary>
    IgnoreEnemyDamageZone = 33,

    /// <summary>HpAutoRecoveryConfig.</summary>
    HpAutoRecovery = 34,

    /// <summary>EnergyAutoRecoveryConfig.</summary>
    EnergyAutoRecovery = 35,

    /// <summary>StaminaAutoRecoveryConfig.</summary>
    StaminaAutoRecovery = 36,

    InfiniteAmmo = 37,

    /// <summary>Value, IsAbsoluteValue, Interval, DamageType.</summary>
    InflictDamage = 40,

    /// <summary>BulletAreaData, Effects.</summary>
    BulletArea = 41,

    /// <summary>Effects.</summary>
    BulletHitEffects = 42,
}
