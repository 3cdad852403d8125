namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>Finds the trap that a query has hit.</summary>
public sealed class TrapColliderCollection : TrapBaseCollection<Collider>;
