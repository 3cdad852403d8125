namespace Vortane.Core.Battle.Shared;

/// <summary>All totems that stand in the battle.</summary>
public sealed class TotemNetIdCollection : TotemBaseCollection<uint>;
