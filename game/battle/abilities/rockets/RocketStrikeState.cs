namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IRocketStrikeState"/>
public sealed class RocketStrikeState : ConfiguredObjectState<IRocketStrike, RocketStrikeConfig>, IRocketStrikeState;
