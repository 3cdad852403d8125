namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The units by their colliders. Each is listed twice: by its body, and by the collider that bullets hit.</summary>
public sealed class UnitColliderCollection : UnitBaseCollection<Collider>;
