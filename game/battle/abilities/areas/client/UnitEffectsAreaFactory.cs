namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class UnitEffectsAreaFactory(IReadOnlyUnitEffectsAreaPoolRepository poolRepository) : BattleObjectFactory<UnitEffectsArea>(poolRepository);
