namespace Vortane.Core.Network.Shared;

/// <summary>The pools of traps by the asset id of their template.</summary>
public interface IReadOnlyTrapPoolRepository : IReadOnlyPoolRepository<uint, Trap>;
