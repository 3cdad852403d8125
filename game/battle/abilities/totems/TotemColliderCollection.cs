namespace Vortane.Core.Battle.Shared;

/// <summary>Finds a totem by its collider.</summary>
public sealed class TotemColliderCollection : TotemBaseCollection<Collider>;
