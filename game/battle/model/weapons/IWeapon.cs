namespace Vortane.Core.Battle;

/// <summary>A weapon of a unit. Angles are in degrees, times in seconds, lengths in metres.</summary>
public interface IWeapon : IDamageSource, IIdentifiable<string>
{
    /// <summary>Which animations the unit uses with it.</summary>
    string AnimationKey { get; }

    /// <summary>Each cycle of the attack is reported to clients, not only the first.</summary>
    bool SyncEveryShoot { get; }

    float InAttackMoveSpeedMultiplier { get; }

    /// <summary>The effects that a hit gives to its target.</summary>
    UnitEffectConfig[] UnitEffects { get; }

    float MaxDistance { get; }

    /// <summary>Half the angle of the sector in which it finds targets.</summary>
    float AttackAngle { get; }

    float AttackVerticalAngle { get; }

    /// <summary>Half the width of that sector at the muzzle.</summary>
    float AttackOriginHalfSize { get; }

    /// <summary>The time of the hit within its cycle.</summary>
    float ShootTime { get; }

    /// <summary>How long before the hit the unit can neither turn nor walk.</summary>
    float FreezeBeforeShootDuration { get; }

    /// <summary>The length of a cycle.</summary>
    float Cooldown { get; }

    /// <summary>How far its bullets fly: a little farther than it aims.</summary>
    float MaxCastDistance { get; }
}
