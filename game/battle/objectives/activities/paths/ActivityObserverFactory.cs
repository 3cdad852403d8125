/*
 * Builds an observer from a task's scene data, handing each one the same path painter and a logger
 * named after the observer.
 */
namespace Vortane.Core.Network.Client.Observing;

public sealed class ActivityObserverFactory(PathPainter pathPainter)
{
    /// <param name="localPlayer">The own hero.</param>
    public ActivityObserver Create(ActivityTaskSceneData taskSceneData, Transform localPlayer) =>
        new(LoggerFactory.CreateLogger(nameof(ActivityObserver)), localPlayer, pathPainter, taskSceneData.State, taskSceneData.StaticTargets);
}
