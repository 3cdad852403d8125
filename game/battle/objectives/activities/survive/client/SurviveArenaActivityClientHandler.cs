namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Removes the marks on the ground in front of the gates.</summary>
public sealed class SurviveArenaActivityClientHandler : ActivityClientHandler<SurviveArenaTaskSceneData>
{
    public SurviveArenaActivityClientHandler(SurviveArenaTaskSceneData taskSceneData) : base(taskSceneData)
    {
        foreach (var gate in taskSceneData.Gates.OfTargets(taskSceneData.TaskState.Config))
            gate.FloorArea.Active = false;
    }
}
