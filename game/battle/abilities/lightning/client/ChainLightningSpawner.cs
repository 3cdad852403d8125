namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class ChainLightningSpawner(ObjectCollectionRepository<IChainLightning> chainLightningCollections, IChainLightningTemplateRoster templateRoster, ChainLightningFactory factory)
    : BattleObjectSpawner<IChainLightning, ChainLightning>(chainLightningCollections, templateRoster.Templates, factory);
