namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class MineFactory(IReadOnlyMinePoolRepository poolRepository) : BattleObjectFactory<Mine>(poolRepository);
