/*
 * Lets readers ask which spawners count for the task and which of them are completed.
 */
namespace Vortane.Core.Battle;

public interface IReadOnlySurviveArenaActivityTaskState : IReadOnlyActivityTaskState<SurviveArenaActivityConfig>
{
    bool AreTargetSpawnersCompleted { get; }

    bool IsSpawnerIdTarget(string spawnerId);

    bool IsSpawnerIdCompleted(string spawnerId);
}
