namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class UnitEffectsAreaSpawner(ObjectCollectionRepository<IUnitEffectsArea> unitEffectsAreaCollections, IUnitEffectsAreaTemplateRoster templateRoster, UnitEffectsAreaFactory factory)
    : BattleObjectSpawner<IUnitEffectsArea, UnitEffectsArea>(unitEffectsAreaCollections, templateRoster.Templates, factory);
