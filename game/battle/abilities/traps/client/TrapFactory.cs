namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class TrapFactory(IReadOnlyTrapPoolRepository poolRepository) : BattleObjectFactory<Trap>(poolRepository);
