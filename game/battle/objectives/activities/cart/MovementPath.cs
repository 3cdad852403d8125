namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>A way from point to point.</summary>
public sealed class MovementPath : SceneComponent
{
    [Authored] private Transform[] _waypoints = [];

    public IReadOnlyList<Transform> Waypoints => _waypoints;
}
