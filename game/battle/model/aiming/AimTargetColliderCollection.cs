namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Finds the target that a collider belongs to.</summary>
public sealed class AimTargetColliderCollection(
    IReadOnlyObjectCollection<Collider, UnitNetwork> unitCollection, IReadOnlyObjectCollection<Collider, ShootingTargetNetwork> shootingTargetCollections,
    IReadOnlyObjectCollection<Collider, ITotem> totemCollection, IReadOnlyObjectCollection<Collider, ITrap> trapCollection)
    : BaseAimTargetCollection<Collider>(unitCollection, shootingTargetCollections, totemCollection, trapCollection);
