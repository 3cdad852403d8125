namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Counts the spawners that are done.</summary>
public sealed class SurviveArenaActivityTask(SurviveArenaTaskSceneData taskSceneData, SurviveArenaActivityConfig config)
    : TargetsActivityTask<SurviveArenaTaskState, SurviveArenaActivityConfig>(ThrowHelper.Given(taskSceneData).TaskState, config)
{
    /// <param name="spawnerId">Of a spawner that is done.</param>
    public void OnDataUpdated(string spawnerId) => Record(spawnerId);
}
