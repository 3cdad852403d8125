namespace Vortane.Core.Network.Shared;

/// <summary>The pools of chain lightnings by the asset id of their template.</summary>
public interface IReadOnlyChainLightningPoolRepository : IReadOnlyPoolRepository<uint, ChainLightning>;
