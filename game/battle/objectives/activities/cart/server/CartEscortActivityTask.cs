/*
 * Steers the cart on the server by the units in its catcher. The constructor puts the cart at the
 * start of its path with the area disabled, and activation subscribes and enables the detector. A
 * caught unit sends the cart forward; a lost one changes its speed or, if none is left, its
 * direction. The handlers also write CartAction, which clients show. At the end of the path the
 * task shuts the area down and completes.
 */
namespace Vortane.Core.Battle.Server.Activity.Activities.CartEscortActivity;

/// <summary>Moves the cart forward while a hero is near it, and back while none is.</summary>
public sealed class CartEscortActivityTask : ActivityTask<CartEscortActivityConfig>
{
    private readonly Subscriptions _subscriptions = new();
    private readonly CartEscortTaskState _taskState;
    private readonly CartEscortCapturableArea _capturableArea;
    private readonly Cart _cart;

    public CartEscortActivityTask(CartEscortTaskSceneData taskSceneData, CartEscortActivityConfig config) : base(taskSceneData.TaskState, config)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData.CapturableArea, nameof(taskSceneData.CapturableArea));
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData.Cart, nameof(taskSceneData.Cart));
        (_taskState, _capturableArea, _cart) = (taskSceneData.TaskState, taskSceneData.CapturableArea, taskSceneData.Cart);
        SetCartSpeed(invadersCount: 1);
        _cart.MovementBehaviour.ResetPathMovement();
        _cart.View.SetActive(false);
        _capturableArea.Capturing.Radius = config.CartCapturableAreaRadius;
        _capturableArea.Disable();
    }

    private ObjectCatcher Catcher => _capturableArea.Capturing.Catcher;

    protected override void OnActivated()
    {
        // Subscribed before the detector is enabled, so that units caught as soon as its collider
        // is on are not missed.
        _subscriptions.Add(Catcher.Caught, OnInvaderCaught);
        _subscriptions.Add(Catcher.Lost, OnInvaderLost);
        _subscriptions.Add(_cart.MovementBehaviour.PathCompleted, OnPathCompleted);
        _subscriptions.Add(_cart.MovementBehaviour.WaypointReached, OnWaypointReached);
        _capturableArea.Capturing.Enable();
    }

    /// <summary>A moving cart is not stopped.</summary>
    protected override void OnDeactivated()
    {
        // Dropped before the detector empties the catcher, which could otherwise turn the cart
        // back through OnInvaderLost.
        _subscriptions.Dispose();
        _capturableArea.Capturing.Disable();
    }

    private void SetCartSpeed(int invadersCount)
    {
        // The row with the nearest count gives the scale: with rows for 1 and 3, five units use
        // the one for 3. Without rows the scale is 1.
        _cart.MovementBehaviour.MovementSpeed = State.Config.GetForwardSpeed(invadersCount);
        _cart.MovementBehaviour.RotationSpeed = State.Config.CartRotationSpeed;
    }

    private void OnInvaderCaught(Collider invader)
    {
        SetCartSpeed(Catcher.Objects.Count);
        _cart.MovementBehaviour.Direction = MovementDirection.Forward;
        // Starts nothing if the movement is still running, as it is while the cart rolls back or
        // waits at the first point. There the new direction alone sends it off.
        _cart.MovementBehaviour.StartPathMovement();
        _taskState.CartAction = CartMovementAction.MovingForward;
    }

    private void OnInvaderLost(Collider invader)
    {
        SetCartSpeed(Catcher.Objects.Count);
        if (Catcher.Objects.Count > 0)
            return;
        _cart.MovementBehaviour.Direction = MovementDirection.Backward;
        _taskState.CartAction = CartMovementAction.MovingBackward;
    }

    /// <summary>The first point is also reported when the cart starts.</summary>
    private void OnWaypointReached(int index)
    {
        // Without the check of the direction, a cart that has just set off would be reported as
        // standing. While it waits at the first point, this runs in every frame and writes the
        // same value.
        if (index == 0 && _cart.MovementBehaviour.Direction == MovementDirection.Backward)
            _taskState.CartAction = CartMovementAction.Standing;
    }

    private void OnPathCompleted()
    {
        // Dropped first, so that emptying the catcher below cannot report a finished cart as
        // moving backward.
        _subscriptions.Dispose();
        _cart.MovementBehaviour.StopPathMovement();
        _capturableArea.Disable();
        _taskState.CartAction = CartMovementAction.Standing;
        Complete();
    }
}
