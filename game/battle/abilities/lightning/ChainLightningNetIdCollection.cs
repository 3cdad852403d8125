namespace Vortane.Core.Battle.Shared;

/// <summary>All chain lightnings in the battle.</summary>
public sealed class ChainLightningNetIdCollection : ObjectBaseCollection<uint, IChainLightning>;
