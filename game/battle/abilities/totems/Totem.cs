namespace Vortane.Core.Battle.Impact;

/// <summary>A totem in the battle.</summary>
public sealed class Totem : SceneComponent;
