namespace Vortane.Core.Battle.Impact;

/// <summary>An area in the battle.</summary>
public sealed class UnitEffectsArea : SceneComponent;
