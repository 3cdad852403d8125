/*
 * Follows the task's state on a client and turns it into pictures, a target marker and a pointer.
 * The constructor hides everything but the cart, then subscribes to the task's events. Activation
 * shows the area and listens to the catcher and the cart's action, both of which lead to
 * ShowMovement. Deactivation undoes this, and completion also ends the task subscriptions.
 */
using Vortane.Core.Battle.Shared.Activity.CapturableArea;

namespace Vortane.Core.Battle.Client.Activity.Activities.CartEscortActivity;

/// <summary>Shows the cart, the number of heroes who push it, and how near a hero has to be for that.</summary>
public sealed class CartEscortActivityClientHandler : IClientActivityHandler
{
    private readonly CartEscortTaskState _taskState;
    private readonly CartEscortCapturableArea _capturableArea;
    private readonly RailCartView _cartView;
    private readonly TargetMarkerComponent _targetMarker;
    private readonly UIPointerFacade _pointerFacade;
    private readonly Subscriptions _taskSubscriptions = new();
    /// <summary>
    /// Kept apart from the task's subscriptions because these last only while the task is active.
    /// </summary>
    private readonly Subscriptions _invaderSubscriptions = new();
    private bool _isDisposed;

    public CartEscortActivityClientHandler(CartEscortTaskSceneData taskSceneData, UIPointerFacade pointerFacade)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData, nameof(taskSceneData));
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData.CapturableArea, nameof(taskSceneData.CapturableArea));
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData.TaskState, nameof(taskSceneData.TaskState));
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData.Cart, nameof(taskSceneData.Cart));
        (_taskState, _capturableArea, _cartView) = (taskSceneData.TaskState, taskSceneData.CapturableArea, taskSceneData.Cart.View);
        (_targetMarker, _pointerFacade) = (taskSceneData.TargetMarker, pointerFacade);
        _cartView.MovementIndicator.DisableIndication();
        _cartView.SetActive(true);
        _capturableArea.View.Hide();
        _capturableArea.View.Radius = _taskState.Config.CartCapturableAreaRadius;
        _taskSubscriptions.Add(_taskState.Activated, OnActivated);
        _taskSubscriptions.Add(_taskState.Deactivated, OnDeactivated);
        _taskSubscriptions.Add(_taskState.Completed, OnCompleted);
        // The task may already be active when the handler is built, and then no event would follow
        // to show it.
        if (_taskState.Status == ActivityStatus.Active)
            OnActivated();
    }

    private RoundCapturingDetector Detector => _capturableArea.Capturing;

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _taskSubscriptions.Dispose();
        _invaderSubscriptions.Dispose();
        _isDisposed = true;
    }

    private void OnActivated()
    {
        _capturableArea.View.Show();
        _targetMarker.Enable();
        _pointerFacade.CreatePointer(_targetMarker);
        _invaderSubscriptions.Add(Detector.Catcher.Caught, OnInvadersChanged);
        _invaderSubscriptions.Add(Detector.Catcher.Lost, OnInvadersChanged);
        _invaderSubscriptions.Add(_taskState.CartActionChanged, OnCartActionChanged);
        // On a host the server's task does that.
        if (_taskState.IsClientOnly)
        {
            // Set before Enable switches the collider on, so that the detector does not start with
            // another radius.
            Detector.Radius = _taskState.Config.CartCapturableAreaRadius;
            Detector.Enable();
        }

        // The action may have been set before the subscription above, so the present one is shown
        // without waiting for a change.
        ShowMovement();
    }

    private void OnInvadersChanged(Collider invader)
    {
        ShowMovement();
        _capturableArea.View.State =
            Detector.Catcher.Objects.Count > 0 ? CartCapturableAreaView.ViewState.Active : CartCapturableAreaView.ViewState.Inactive;
    }

    private void OnCartActionChanged(CartMovementAction old, CartMovementAction now) => ShowMovement();

    /// <summary>
    /// The server decides about the cart's movement. The number of heroes who push is counted here, and may change a
    /// moment earlier or later.
    /// </summary>
    private void ShowMovement()
    {
        var indicator = _cartView.MovementIndicator;
        if (_taskState.CartAction == CartMovementAction.Standing)
        {
            indicator.DisableIndication();
            return;
        }

        // The indicator reads 0 as rolling back. A cart that moves forward while nobody is counted
        // here yet therefore shows 1, and one that rolls back shows 0 even if two heroes are
        // counted.
        indicator.InvadersCount = _taskState.CartAction == CartMovementAction.MovingForward ? Math.Max(Detector.Catcher.Objects.Count, 1) : 0;
        // Needed although the count was just set: an equal count is skipped by the indicator, so a
        // cart that goes from 1 to standing and back to 1 would stay without indication.
        indicator.EnableIndication();
    }

    private void OnDeactivated()
    {
        // Dropped before the detector is disabled, since that empties the catcher and must not
        // redraw the movement.
        _invaderSubscriptions.Dispose();
        if (_taskState.IsClientOnly)
            Detector.Disable();
        _targetMarker.Disable();
        _pointerFacade.RemovePointer(_targetMarker.MarkerPoint);
        _capturableArea.View.Hide();
    }

    private void OnCompleted()
    {
        // Dropped first, so that a Deactivated event after completion does not run OnDeactivated a
        // second time.
        _taskSubscriptions.Dispose();
        OnDeactivated();
        // OnDeactivated leaves the movement indicator as it is, so it is hidden here.
        _cartView.MovementIndicator.DisableIndication();
    }
}
