/*
 * Creates the mission's runner from its template, starts it, and clears the tutorial panel once
 * the survival mode is completed.
 */
namespace Vortane.Core;

/// <summary>Runs the lessons of one battle. The waves don't wait for them.</summary>
public sealed class TutorialMediator(IMissionConfig missionConfig, ITemplateFactory templateFactory, SurvivalModeState modeState, UITutorialPanel tutorialPanel) : IDisposable
{
    private TutorialRunner? _runner;

    /// <summary>
    /// False before Run and after the runner has been destroyed, as well as in any state but
    /// Running.
    /// </summary>
    public bool IsRunning => _runner.Exists() && _runner.State == TutorialStepState.Running;

    public void Run()
    {
        modeState.Completed += OnModeCompleted;
        _runner = templateFactory.Instantiate(missionConfig.TutorialRunnerTemplate!);
        _runner.Run();
    }

    public void Dispose()
    {
        modeState.Completed -= OnModeCompleted;
        // The runner is missing if Run was never called, and may already have been destroyed.
        if (_runner.Exists())
            _runner.SceneObject.Destroy();
    }

    private void OnModeCompleted(BattleModeState state, BattleModeResult result, TimeSpan completionTime) => tutorialPanel.HideAll();
}
