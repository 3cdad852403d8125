namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class TrapSpawner(ObjectCollectionRepository<ITrap> trapCollections, ITrapTemplateRoster templateRoster, TrapFactory factory)
    : BattleObjectSpawner<ITrap, Trap>(trapCollections, templateRoster.Templates, factory);
