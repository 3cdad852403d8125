/*
 * Gathers the scene parts of one cart task, from which the server's task and the client's handler
 * are both built. State offers the same TaskState to code that knows only the general type.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <inheritdoc/>
public sealed class CartEscortTaskSceneData : ActivityTaskSceneData
{
    [field: Authored, Fill(From.Own | From.Children)] public CartEscortTaskState TaskState { get; set; } = null!;

    [field: Authored, Fill(From.Own | From.Children)] public CartEscortCapturableArea CapturableArea { get; set; } = null!;

    [field: Authored, Fill(From.Own | From.Children)] public Cart Cart { get; set; } = null!;

    [field: Authored] public TargetMarkerComponent TargetMarker { get; private set; } = null!;

    public override IActivityTaskState State => TaskState;
}
