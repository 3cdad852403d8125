/*
 * Adds to the kill task's state the template from which the client copies a marker for each target
 * unit.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class KillUnitsTaskSceneData : ActivityTaskSceneData
{
    [field: Authored, Fill(From.Own)] public KillUnitsTaskState TaskState { get; private set; } = null!;

    /// <summary>Put on units that have to fall.</summary>
    [field: Authored] public TargetMarkerComponent TargetMarkerTemplate { get; private set; } = null!;

    public override IActivityTaskState State => TaskState;
}
