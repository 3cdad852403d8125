namespace Vortane.Core.Network.Shared;

/// <summary>All loot on the ground.</summary>
public sealed class LootNetIdCollection : ObjectBaseCollection<uint, Loot>;
