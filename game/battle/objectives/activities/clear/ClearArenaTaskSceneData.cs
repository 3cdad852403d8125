/*
 * Gives the clear task's state under its own type and, through State, under the general interface.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class ClearArenaTaskSceneData : ActivityTaskSceneData
{
    [field: Authored, Fill(From.Own)] public ClearArenaTaskState TaskState { get; private set; } = null!;

    public override IActivityTaskState State => TaskState;
}
