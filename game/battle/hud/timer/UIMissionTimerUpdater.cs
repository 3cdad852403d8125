/*
 * Feeds a mission timer with the time passed since a start stamp on the simulation clock. Activate
 * subscribes to the clock and Deactivate or destruction unsubscribes, with _isRunning keeping the
 * two in balance.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>Updates a mission timer by the battle's clock.</summary>
public sealed class UIMissionTimerUpdater : SceneComponent
{
    private const string LogTag = "UIMissionTimerUpdater";

    [Authored, Fill(From.Own)] private UIMissionTimer _uiTimer = null!;

    private SimulationTime _simulationTime = null!;
    private TimeSpan _startStamp;
    private bool _isRunning;

    [Inject]
    public void Constructor(SimulationTime simulationTime) => _simulationTime = simulationTime;

    /// <param name="startStamp">The battle's clock at the start of the timer.</param>
    public void Activate(TimeSpan startStamp)
    {
        _startStamp = startStamp;
        _uiTimer.SetActiveState();
        Show(forced: true);
        // A second Activate only moves the stamp; subscribing again would leave a handler behind
        // after Stop.
        if (!_isRunning)
            _simulationTime.OnUpdate += OnUpdate;
        _isRunning = true;
        World.Log.Info($"Activated with stamp \"{startStamp.TotalSeconds}sec\"", LogTag);
    }

    public void Deactivate()
    {
        _uiTimer.StartBumpAnimation();
        // Writes the final time even if the update interval has not passed since the last text.
        Show(forced: true);
        Stop();
        World.Log.Info("Deactivated", LogTag);
    }

    protected override void WhenDestroyed() => Stop();

    private void OnUpdate(float step) => Show(forced: false);

    /// <summary>
    /// With the clock at 95 seconds and a stamp of 30, the timer gets 65 seconds and shows 01:05.
    /// </summary>
    private void Show(bool forced) => _uiTimer.UpdateTimer(_simulationTime.TimeSpan - _startStamp, forced);

    private void Stop()
    {
        if (_isRunning)
            _simulationTime.OnUpdate -= OnUpdate;
        _isRunning = false;
    }
}
