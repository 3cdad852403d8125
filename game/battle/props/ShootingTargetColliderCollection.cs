namespace Vortane.Core.Battle.Shared;

/// <summary>Finds a prop by its collider.</summary>
public sealed class ShootingTargetColliderCollection : ShootingTargetBaseCollection<Collider>;
