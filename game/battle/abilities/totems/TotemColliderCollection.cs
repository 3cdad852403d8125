namespace Vortane.Core.Battle.Shared;

/// <summary>Finds the totem that a query has hit.</summary>
public sealed class TotemColliderCollection : TotemBaseCollection<Collider>;
