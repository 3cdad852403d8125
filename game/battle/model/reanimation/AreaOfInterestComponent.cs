namespace Vortane.Core.Battle.Shared;

/// <summary>Counts the players in an area.</summary>
public abstract class AreaOfInterestComponent : Component, IAreaOfInterest
{
    public int AreaVisitorsCount { get; private set; }

    [field: Authored] public SceneEvent<UnitNetwork> VisitorRegistered { get; private set; } = new();
    [field: Authored] public SceneEvent<UnitNetwork> VisitorUnregistered { get; private set; } = new();
}
