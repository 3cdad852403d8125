namespace Vortane.Core.Battle.Impact;

/// <summary>A mine in the battle.</summary>
public sealed class Mine : SceneComponent;
