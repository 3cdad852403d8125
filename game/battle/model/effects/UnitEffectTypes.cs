namespace Vortane.Core.Battle;

/// <summary>What a status effect does; behind each the fields of its config that it uses.</summary>
public enum UnitEffectTypes
{
    /// <summary>Its target attacks whoever has cast it.</summary>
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

    /// <summary>Value: for so many magazines.</summary>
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
