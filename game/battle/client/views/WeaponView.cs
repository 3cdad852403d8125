namespace Vortane.Core.Battle.Client;

/// <summary>A weapon in the hand of a unit.</summary>
public sealed class WeaponView : SceneComponent;
