/*
 * Puts the general target bookkeeping of the base class in terms of spawners: the identifiers of
 * the configured spawners are the targets, and a spawner counts as completed once its identifier
 * is recorded.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlyClearArenaTaskState"/>
public sealed class ClearArenaTaskState : TargetsTaskState<ClearArenaTaskState, ClearArenaActivityConfig>, IReadOnlyClearArenaTaskState
{
    public bool AreTargetSpawnersCompleted => AreTargetsRecorded;

    protected override IEnumerable<string> TargetIds => Config.TargetsToClear.Select(spawner => spawner.Id);

    public bool IsSpawnerIdTarget(string spawnerId) => IsTarget(spawnerId);

    public bool IsSpawnerIdCompleted(string spawnerId) => IsRecorded(spawnerId);

    public void AddCompletedSpawnerId(string spawnerId) => Record(spawnerId);
}
