/*
 * Lets readers ask which spawners are targets and which are completed, without recording any.
 */
namespace Vortane.Core.Battle;

public interface IReadOnlyClearArenaTaskState : IReadOnlyActivityTaskState<ClearArenaActivityConfig>
{
    bool AreTargetSpawnersCompleted { get; }

    bool IsSpawnerIdTarget(string spawnerId);

    bool IsSpawnerIdCompleted(string spawnerId);
}
