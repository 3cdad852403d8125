namespace Vortane.Core.Battle.Shared;

/// <summary>Finds the prop that a query has hit.</summary>
public sealed class ShootingTargetColliderCollection : ShootingTargetBaseCollection<Collider>;
