namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class RocketStrikeSpawner(ObjectCollectionRepository<IRocketStrike> rocketStrikeCollections, IRocketStrikeTemplateRoster templateRoster, RocketStrikeFactory factory)
    : BattleObjectSpawner<IRocketStrike, RocketStrike>(rocketStrikeCollections, templateRoster.Templates, factory);
