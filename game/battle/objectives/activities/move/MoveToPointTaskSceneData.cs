namespace Vortane.Core.Battle.Shared.Activity.Activities.MoveToPointActivity;

/// <inheritdoc/>
public class MoveToPointTaskSceneData : ActivityTaskSceneData
{
    [Authored] private ObjectCatcher _targetPoint = null!;
    [Authored] private TargetMarkerComponent _targetMarker = null!;

    [field: Authored, Fill(From.Own)] public MoveToPointTaskState TaskState { get; set; } = null!;

    /// <summary>Catches the units that are there; its filters decide which ones count.</summary>
    public ObjectCatcher TargetPoint => _targetPoint;

    public TargetMarkerComponent TargetMarker => _targetMarker;

    public override IActivityTaskState State => TaskState;
}
