namespace Vortane.Core.Battle.Client;

/// <summary>The measures of a unit's model that the battle itself needs, on servers too.</summary>
public sealed class UnitViewConfig : SceneComponent
{
    /// <summary>Where its bullets start: inside its body, because they don't hit a wall that they start in.</summary>
    [field: Authored] public Transform ShootPoint { get; set; } = null!;

    /// <summary>The collider for other bodies and walls.</summary>
    [field: Authored] public CapsuleCollider Body { get; set; } = null!;

    /// <summary>The collider that bullets and searches hit.</summary>
    [field: Authored] public CapsuleCollider AimTarget { get; set; } = null!;

    /// <summary>The radius of effects round the unit.</summary>
    [field: Authored] public float BodyFxRadius { get; set; }

    [field: Authored] public DamageZonesConfig DamageZones { get; set; } = null!;

    /// <summary>The layer of its body after death: nothing collides with it or finds it there.</summary>
    [field: Authored] public int DeadBodyLayer { get; set; }

    /// <summary>The point that others aim at: the centre of <see cref="AimTarget"/>.</summary>
    public Vector3 FocusPoint => AimTarget.Transform.Position + AimTarget.Transform.DirectionToWorld(AimTarget.Center);

    /// <summary>Marks its colliders as friend or foe for the code that finds them.</summary>
    public void Init(BattleUnitType unitType)
    {
        SceneObject.Name = nameof(UnitViewConfig);
        Body.SceneObject.Tag = AimTarget.SceneObject.Tag = unitType.ToString();
    }
}
