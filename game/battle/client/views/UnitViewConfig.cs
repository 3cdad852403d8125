namespace Vortane.Core.Battle.Client;

/// <summary>The measures of a unit's figure that the battle itself needs, on servers too.</summary>
public sealed class UnitViewConfig : SceneComponent
{
    /// <summary>Where its bullets start.</summary>
    [field: Authored] public Transform ShootPoint { get; set; } = null!;

    /// <summary>What others run into.</summary>
    [field: Authored] public CapsuleCollider Body { get; set; } = null!;

    /// <summary>What bullets and searches find.</summary>
    [field: Authored] public CapsuleCollider AimTarget { get; set; } = null!;

    /// <summary>How wide effects round it have to be.</summary>
    [field: Authored] public float BodyFxRadius { get; set; }

    [field: Authored] public DamageZonesConfig DamageZones { get; set; } = null!;

    /// <summary>Where its body lies once it is beaten: on none that stops or finds anything.</summary>
    [field: Authored] public int DeadBodyLayer { get; set; }

    /// <summary>Where others aim: the middle of what they find.</summary>
    public Vector3 FocusPoint => AimTarget.Transform.Position + AimTarget.Transform.DirectionToWorld(AimTarget.Center);

    /// <summary>Lets whoever finds its colliders tell friend from foe.</summary>
    public void Init(BattleUnitType unitType)
    {
        SceneObject.Name = nameof(UnitViewConfig);
        Body.SceneObject.Tag = AimTarget.SceneObject.Tag = unitType.ToString();
    }
}
