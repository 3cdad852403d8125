namespace Vortane.Core.Battle.Server.Activity;

public interface IActivityFactory
{
    /// <summary>Creates an activity from its config and its scene data, without starting it.</summary>
    IActivity Create(ActivityConfig activityConfig, ActivitySceneData activityData);
}
