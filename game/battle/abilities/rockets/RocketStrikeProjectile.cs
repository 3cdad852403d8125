namespace Vortane.Core.Battle.Impact;

/// <summary>A rocket in the battle.</summary>
public sealed class RocketStrikeProjectile : SceneComponent;
