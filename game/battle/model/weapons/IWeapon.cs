namespace Vortane.Core.Battle;

/// <summary>What a unit fights with. Angles are degrees, times seconds, lengths metres.</summary>
public interface IWeapon : IDamageSource, IIdentifiable<string>
{
    /// <summary>Which animations the unit uses with it.</summary>
    string AnimationKey { get; }

    /// <summary>Each cycle of the attack tells clients that it begins, not only the first.</summary>
    bool SyncEveryShoot { get; }

    float InAttackMoveSpeedMultiplier { get; }

    /// <summary>What a hit leaves on its target.</summary>
    UnitEffectConfig[] UnitEffects { get; }

    float MaxDistance { get; }

    /// <summary>Half of the sector in which it finds targets.</summary>
    float AttackAngle { get; }

    float AttackVerticalAngle { get; }

    /// <summary>Half the width of that sector at the muzzle.</summary>
    float AttackOriginHalfSize { get; }

    /// <summary>When in its cycle the hit comes.</summary>
    float ShootTime { get; }

    /// <summary>So long before the hit the unit neither turns nor walks.</summary>
    float FreezeBeforeShootDuration { get; }

    /// <summary>The length of a cycle.</summary>
    float Cooldown { get; }

    /// <summary>How far its bullets are followed: a little farther than it aims.</summary>
    float MaxCastDistance { get; }
}
