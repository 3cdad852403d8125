namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Each unit twice: by its body, and by what bullets meet.</summary>
public sealed class UnitColliderCollection : UnitBaseCollection<Collider>;
