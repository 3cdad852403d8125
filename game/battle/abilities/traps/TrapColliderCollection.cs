namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>Finds a trap by its collider.</summary>
public sealed class TrapColliderCollection : TrapBaseCollection<Collider>;
