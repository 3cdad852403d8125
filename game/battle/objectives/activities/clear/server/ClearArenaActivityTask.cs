namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Counts the spawners that have been cleared.</summary>
public sealed class ClearArenaActivityTask(ClearArenaTaskSceneData taskSceneData, ClearArenaActivityConfig config)
    : TargetsActivityTask<ClearArenaTaskState, ClearArenaActivityConfig>(ThrowHelper.Given(taskSceneData).TaskState, config)
{
    /// <param name="spawnerId">Of a spawner that has been cleared.</param>
    public void OnDataUpdated(string spawnerId) => Record(spawnerId);
}
