/*
 * Holds a sapper task's state and its roster of areas, and exposes the state to code that knows
 * only the base class.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <inheritdoc/>
public sealed class SapperTaskSceneData : ActivityTaskSceneData
{
    [field: Authored, Fill(From.Own | From.Children)] public SapperTaskState TaskState { get; private set; } = null!;

    [field: Authored, Fill(From.Own | From.Children)] public CapturableAreaRoster AreaRoster { get; private set; } = null!;

    public override IActivityTaskState State => TaskState;
}
