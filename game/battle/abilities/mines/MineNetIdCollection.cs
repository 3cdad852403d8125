namespace Vortane.Core.Battle.Shared;

/// <summary>All mines in the battle.</summary>
public sealed class MineNetIdCollection : ObjectBaseCollection<uint, IMine>;
