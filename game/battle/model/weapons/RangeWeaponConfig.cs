/*
 * Holds what a ranged weapon adds to WeaponConfig: magazine, reload, bullets and view. Normalise
 * checks the bullet values after the base class has checked its own, and throws on a bad one.
 * RangeWeaponOverride reads these settings through IRangeWeapon where no unit property replaces
 * them.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class RangeWeaponConfig : WeaponConfig, IRangeWeapon
{
    [field: Authored] public string AttackAnimation { get; init; } = "";

    [field: Authored] public float ReloadSeconds { get; init; }

    [field: Authored] public float InReloadMoveSpeedMultiplier { get; init; } = 1;

    /// <summary>Shots in a magazine; with 0 it needs no magazine.</summary>
    [field: Authored] public int PatronsCount { get; init; }

    [field: Authored] public int BulletsPerShoot { get; init; } = 1;

    [field: Authored] public float ScatterAngle { get; init; }

    [field: Authored] public float BulletSpeed { get; init; } = 2000;

    [field: Authored] public AssetRef<WeaponView>? ViewTemplateRef { get; init; }

    public override DamageType DamageType => DamageType.Range;

    /// <summary>
    /// A count of 0 or less means that there is no magazine.
    /// </summary>
    public bool UsePatrons => PatronsCount > 0;

    RangeWeaponConfig IRangeWeapon.Config => this;

    public override void Normalise(string address)
    {
        base.Normalise(address);
        // Both limits are allowed: 1 and 100 pass, 0 and 101 throw.
        if (BulletsPerShoot is < 1 or > 100)
            throw new InvalidOperationException($"fires {BulletsPerShoot} bullets with each shot; it has to be 1 to 100.");
        if (BulletSpeed is < 1 or > 5000)
            throw new InvalidOperationException($"has bullets that fly {BulletSpeed} m/s; it has to be 1 to 5000, or they stay in the air.");
    }
}
