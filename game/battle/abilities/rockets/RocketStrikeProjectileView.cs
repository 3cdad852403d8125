/*
 * Adds nothing to ModelOrRuinView, which supplies all its behaviour.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class RocketStrikeProjectileView : ModelOrRuinView;
