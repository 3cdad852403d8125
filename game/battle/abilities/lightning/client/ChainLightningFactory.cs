namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class ChainLightningFactory(IReadOnlyChainLightningPoolRepository poolRepository) : BattleObjectFactory<ChainLightning>(poolRepository);
