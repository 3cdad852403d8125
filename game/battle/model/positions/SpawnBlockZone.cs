namespace Vortane.Core.Battle.Shared;

/// <summary>Forbids certain objects inside its collider, on <see cref="BattleLayers.NoBuildZones"/>.</summary>
public sealed class SpawnBlockZone : SceneComponent
{
    [Authored] private EntityType _blockedTypes;

    /// <summary>For several types at once, all of them have to be blocked.</summary>
    public bool IsBlocked(EntityType type) => (_blockedTypes & type) == type;
}
