namespace Vortane.Core.Battle;

/// <inheritdoc/>
public interface IRangeWeapon : IWeapon
{
    RangeWeaponConfig? Config { get; }

    /// <summary>The animator's trigger for a shot.</summary>
    string AttackAnimation { get; }

    AssetRef<WeaponView>? ViewTemplateRef { get; }

    /// <summary>Shots in a magazine.</summary>
    int PatronsCount { get; }

    int BulletsPerShoot { get; }

    float ScatterAngle { get; }

    /// <summary>Metres a second.</summary>
    float BulletSpeed { get; }

    float ReloadSeconds { get; }

    float InReloadMoveSpeedMultiplier { get; }

    /// <summary>Whether it has a magazine at all.</summary>
    bool UsePatrons { get; }
}
