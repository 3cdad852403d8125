namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Shows on a unit that it is tied to others.</summary>
public sealed class LinkSpawnerView : SceneComponent;
