namespace Vortane.Core.Network.Shared;

/// <summary>The pools of effect areas by the asset id of their template.</summary>
public interface IReadOnlyUnitEffectsAreaPoolRepository : IReadOnlyPoolRepository<uint, UnitEffectsArea>;
