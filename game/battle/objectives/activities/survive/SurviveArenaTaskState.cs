/*
 * Maps spawners onto the targets of the base class: each spawner of the config is a target under
 * its own id, and completing it records that id.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlySurviveArenaActivityTaskState"/>
public sealed class SurviveArenaTaskState : TargetsTaskState<SurviveArenaTaskState, SurviveArenaActivityConfig>, IReadOnlySurviveArenaActivityTaskState
{
    public bool AreTargetSpawnersCompleted => AreTargetsRecorded;

    protected override IEnumerable<string> TargetIds => Config.Spawners.Select(spawner => spawner.Id);

    public bool IsSpawnerIdTarget(string spawnerId) => IsTarget(spawnerId);

    public bool IsSpawnerIdCompleted(string spawnerId) => IsRecorded(spawnerId);

    public void AddCompletedSpawnerId(string spawnerId) => Record(spawnerId);
}
