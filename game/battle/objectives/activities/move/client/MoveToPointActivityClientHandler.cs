/*
 * Ties a target marker and its screen pointer to the state of a move task. The constructor
 * subscribes to the state's events and then applies the present status once, so a handler created
 * in the middle of a task starts out right. From then on the events alone drive Show and Hide,
 * until OnDisposed ends the subscriptions.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.MoveToPointActivity;

/// <summary>Marks the place while players have to come to it.</summary>
public sealed class MoveToPointActivityClientHandler : ActivityClientHandler<MoveToPointTaskSceneData>
{
    private readonly UIPointerFacade _pointerFacade;
    private readonly Subscriptions _subscriptions = new();

    public MoveToPointActivityClientHandler(MoveToPointTaskSceneData taskSceneData, UIPointerFacade pointerFacade) : base(taskSceneData)
    {
        _pointerFacade = pointerFacade;
        var state = taskSceneData.TaskState;
        _subscriptions.Add(state.Activated, Show);
        _subscriptions.Add(state.Completed, Hide);
        _subscriptions.Add(state.Deactivated, Hide);
        switch (state.Status)
        {
            case ActivityStatus.Inactive or ActivityStatus.Completed: Hide(); break;
            case ActivityStatus.Active: Show(); break;
            default: throw new ArgumentOutOfRangeException(nameof(taskSceneData), state.Status, "Unknown status.");
        }
    }

    private TargetMarkerComponent Marker => TaskSceneData.TargetMarker;

    protected override void OnDisposed() => _subscriptions.Dispose();

    private void Show()
    {
        Marker.Enable();
        _pointerFacade.CreatePointer(Marker);
    }

    /// <summary>
    /// Also runs from the constructor for an inactive or completed task, when this handler has not
    /// created a pointer yet.
    /// </summary>
    private void Hide()
    {
        Marker.Disable();
        _pointerFacade.RemovePointer(Marker.MarkerPoint);
    }
}
