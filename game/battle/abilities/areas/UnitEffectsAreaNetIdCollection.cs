namespace Vortane.Core.Battle.Shared;

/// <summary>All effect areas in the battle.</summary>
public sealed class UnitEffectsAreaNetIdCollection : ObjectBaseCollection<uint, IUnitEffectsArea>;
