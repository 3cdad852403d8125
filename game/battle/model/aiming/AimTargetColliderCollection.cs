namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Finds the target behind what a query has hit.</summary>
public sealed class AimTargetColliderCollection(IReadOnlyObjectCollection<Collider, UnitNetwork> unitCollection)
    : BaseAimTargetCollection<Collider>(unitCollection);
