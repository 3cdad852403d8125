namespace Vortane.Core.Battle.Impact;

/// <summary>The lightning in the battle.</summary>
public sealed class ChainLightning : SceneComponent;
