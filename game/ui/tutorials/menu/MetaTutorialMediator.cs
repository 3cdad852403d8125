namespace Vortane.Core;

/// <summary>Runs the lessons of the menu, from the first one that isn't completed, each time the menu opens.</summary>
public sealed class MetaTutorialMediator(TutorialRunner? runnerTemplate, ITemplateFactory templateFactory) : IDisposable
{
    /// <summary>
    /// How long the lessons still run after the menu was left, so that the player's last action counts, even if a frame
    /// takes long.
    /// </summary>
    private const float SecondsAfterStop = 0.1f;

    private const int FramesAfterStop = 5;

    private TutorialRunner? _runner;

    public string[] AllStageIds => field ??= [.. runnerTemplate?.GetStageIds() ?? []];

    public void Run()
    {
        if (runnerTemplate is null)
            return;
        _runner = templateFactory.Instantiate(runnerTemplate);
        // The menu's scene is unloaded before this time is over.
        _runner.World.Scenes.KeepThroughLoads(_runner.SceneObject);
        _runner.Run();
    }

    public void Stop()
    {
        if (_runner.Exists())
            EndSoon(_runner).Forget();
    }

    public void Dispose()
    {
        if (_runner.Exists())
            _runner.SceneObject.Destroy();
    }

    private static async Task EndSoon(TutorialRunner runner)
    {
        var wait = Wait.Seconds(SecondsAfterStop);
        await Wait.Frames(FramesAfterStop);
        await wait;
        runner.SceneObject.Destroy();
    }
}
