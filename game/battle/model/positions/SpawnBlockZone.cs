namespace Vortane.Core.Battle.Shared;

/// <summary>Keeps certain things from being built where its collider is, on <see cref="BattleLayers.NoBuildZones"/>.</summary>
public sealed class SpawnBlockZone : SceneComponent
{
    [Authored] private EntityType _blockedTypes;

    /// <summary>Of several types at once all have to be blocked.</summary>
    public bool IsBlocked(EntityType type) => (_blockedTypes & type) == type;
}
