namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Each unit twice: by its body, and by the collider that bullets hit.</summary>
public sealed class UnitColliderCollection : UnitBaseCollection<Collider>;
