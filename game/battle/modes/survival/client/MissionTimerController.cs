/*
 * Keeps the timer display in step with the battle by listening to the mode state and the
 * simulation clock. Initialize subscribes first and then catches up at once if the state is ready;
 * otherwise the Initialized event does so later. Start and Stop mark the two ends of the run, and
 * OnClockUpdated moves the display in between. Dispose releases the subscriptions together.
 */
namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Runs the mission's timer while the waves run, and stops it at the end.</summary>
public sealed class MissionTimerController(SurvivalModeState modeState, SimulationTime simulationTime, UIMissionTimer missionTimer) : IDisposable
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>
    /// A start at 12 s and a clock at 30 s give 18 s.
    /// </summary>
    private TimeSpan Elapsed => simulationTime.TimeSpan - modeState.StartTime;

    public void Initialize()
    {
        var mode = modeState;
        _subscriptions.Add<Action<BattleModeState, TimeSpan>>((_, _) => Start(TimeSpan.Zero), on => mode.RunningStarted += on, off => mode.RunningStarted -= off);
        // The final time comes from the event and not from the clock, so a late arrival doesn't
        // lengthen it: 95 s minus a start at 12 s is 83 s.
        _subscriptions.Add<Action<BattleModeState, BattleModeResult, TimeSpan>>(
            (_, _, completionTime) => Stop(completionTime - mode.StartTime), on => mode.Completed += on, off => mode.Completed -= off);
        // This event carries no time, so the clock at that moment is used.
        _subscriptions.Add<Action<BattleModeState>>(_ => Stop(Elapsed), on => mode.Cancelled += on, off => mode.Cancelled -= off);
        _subscriptions.Add<Action<float>>(_ => OnClockUpdated(), on => simulationTime.OnUpdate += on, off => simulationTime.OnUpdate -= off);
        _subscriptions.Add<Action<BattleModeState>>(_ => CatchUp(), on => mode.Initialized += on, off => mode.Initialized -= off);
        if (mode.IsInitialized)
            CatchUp();
    }

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>A client that joins later gets no event for the start.</summary>
    private void CatchUp()
    {
        // Before the waves run there is nothing to show: the clock counts from the scene's beginning.
        if (modeState.Status == BattleModeStatus.Running)
            Start(Elapsed);
        else if (modeState.Status == BattleModeStatus.Completed)
            missionTimer.UpdateTimer(modeState.CompletionTime - modeState.StartTime, forced: true);
    }

    private void Start(TimeSpan elapsed)
    {
        missionTimer.SetActiveState();
        missionTimer.UpdateTimer(elapsed, forced: true);
    }

    private void Stop(TimeSpan elapsed)
    {
        missionTimer.StartBumpAnimation();
        missionTimer.UpdateTimer(elapsed, forced: false);
    }

    private void OnClockUpdated()
    {
        // The clock can tick outside the run too; without this check it would overwrite the final
        // time.
        if (modeState is { IsInitialized: true, Status: BattleModeStatus.Running })
            missionTimer.UpdateTimer(Elapsed, forced: false);
    }
}
