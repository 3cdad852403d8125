namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Takes the marks off the ground before the gates.</summary>
public sealed class SurviveArenaActivityClientHandler : ActivityClientHandler<SurviveArenaTaskSceneData>
{
    public SurviveArenaActivityClientHandler(SurviveArenaTaskSceneData taskSceneData) : base(taskSceneData)
    {
        foreach (var gate in taskSceneData.Gates.OfTargets(taskSceneData.TaskState.Config))
            gate.FloorArea.Active = false;
    }
}
