namespace Vortane.Core.Battle.Impact;

/// <summary>A trap in the battle.</summary>
public sealed class Trap : SceneComponent, ITrap;
