namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class RocketStrikeFactory(IReadOnlyRocketStrikePoolRepository poolRepository) : BattleObjectFactory<RocketStrike>(poolRepository);
