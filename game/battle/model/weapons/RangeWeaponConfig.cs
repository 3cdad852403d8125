namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class RangeWeaponConfig : WeaponConfig, IRangeWeapon
{
    [field: Authored] public string AttackAnimation { get; init; } = "";

    [field: Authored] public float ReloadSeconds { get; init; }

    [field: Authored] public float InReloadMoveSpeedMultiplier { get; init; } = 1;

    /// <summary>Shots in a magazine; 0 needs none.</summary>
    [field: Authored] public int PatronsCount { get; init; }

    [field: Authored] public int BulletsPerShoot { get; init; } = 1;

    [field: Authored] public float ScatterAngle { get; init; }

    [field: Authored] public float BulletSpeed { get; init; } = 2000;

    [field: Authored] public AssetRef<WeaponView>? ViewTemplateRef { get; init; }

    public override DamageType DamageType => DamageType.Range;

    public bool UsePatrons => PatronsCount > 0;

    RangeWeaponConfig IRangeWeapon.Config => this;
}
