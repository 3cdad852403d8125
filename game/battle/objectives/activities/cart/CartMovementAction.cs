/*
 * Tells clients whether the cart rolls back, stands or advances.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

public enum CartMovementAction
{
    MovingBackward = 0,
    Standing = 1,
    MovingForward = 2,
}
