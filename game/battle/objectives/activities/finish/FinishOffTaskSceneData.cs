/*
 * Gives the finish task's state under its own type and, through State, under the general
 * interface.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class FinishOffTaskSceneData : ActivityTaskSceneData
{
    [field: Authored, Fill(From.Own)] public FinishOffTaskState TaskState { get; private set; } = null!;

    public override IActivityTaskState State => TaskState;
}
