namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Finds the target with a network identifier.</summary>
public sealed class AimTargetNetIdCollection(
    IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection, IReadOnlyObjectCollection<uint, ShootingTargetNetwork> shootingTargetCollections,
    IReadOnlyObjectCollection<uint, ITotem> totemCollection, IReadOnlyObjectCollection<uint, ITrap> trapCollection)
    : BaseAimTargetCollection<uint>(unitCollection, shootingTargetCollections, totemCollection, trapCollection);
