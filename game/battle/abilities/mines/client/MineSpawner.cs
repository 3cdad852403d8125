namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class MineSpawner(ObjectCollectionRepository<IMine> mineCollections, IMineTemplateRoster templateRoster, MineFactory factory)
    : BattleObjectSpawner<IMine, Mine>(mineCollections, templateRoster.Templates, factory);
