namespace Vortane.Core.Network.Shared;

/// <summary>The pools of mines by the asset id of their template.</summary>
public interface IReadOnlyMinePoolRepository : IReadOnlyPoolRepository<uint, Mine>;
