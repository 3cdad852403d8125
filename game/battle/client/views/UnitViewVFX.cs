namespace Vortane.Core.Battle.Client;

/// <summary>What is seen of a status effect on a unit.</summary>
public class UnitViewVFX : SceneComponent;
