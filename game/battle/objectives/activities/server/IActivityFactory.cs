namespace Vortane.Core.Battle.Server.Activity;

public interface IActivityFactory
{
    /// <summary>Makes an activity out of its config and of what it has in the scene; nothing begins yet.</summary>
    IActivity Create(ActivityConfig activityConfig, ActivitySceneData activityData);
}
