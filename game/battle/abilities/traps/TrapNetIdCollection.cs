namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>All traps that stand in the battle.</summary>
public sealed class TrapNetIdCollection : TrapBaseCollection<uint>;
