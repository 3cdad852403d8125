namespace Vortane.Core.Battle.Impact;

/// <summary>What launches the rockets of a strike one after the other.</summary>
public sealed class RocketStrike : SceneComponent;
