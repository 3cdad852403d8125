namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class TotemFactory(IReadOnlyTotemPoolRepository poolRepository) : BattleObjectFactory<Totem>(poolRepository);
