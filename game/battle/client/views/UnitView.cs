namespace Vortane.Core.Battle.Client;

/// <summary>The figure of a unit, in battles and in menus.</summary>
public sealed class UnitView : SceneComponent;
