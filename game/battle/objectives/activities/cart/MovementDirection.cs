/*
 * Decides whether PathMovementBehaviour counts its waypoint index up or down.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

public enum MovementDirection : byte
{
    Forward = 0,
    Backward = 1,
}
