namespace Vortane.Core.Battle.Shared.Activity.Activities.MoveToPointActivity;

/// <inheritdoc/>
public class MoveToPointTaskSceneData : ActivityTaskSceneData
{
    [Authored] private ObjectCatcher _targetPoint = null!;
    [Authored] private TargetMarkerComponent _targetMarker = null!;

    [field: Authored, Fill(From.Own)] public MoveToPointTaskState TaskState { get; set; } = null!;

    /// <summary>Catches who is there; its filters say who counts.</summary>
    public ObjectCatcher TargetPoint => _targetPoint;

    public TargetMarkerComponent TargetMarker => _targetMarker;

    public override IActivityTaskState State => TaskState;
}
