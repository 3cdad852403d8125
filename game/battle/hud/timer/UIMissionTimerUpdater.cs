namespace Vortane.Core.UI.Hud;

/// <summary>Lets a mission timer run by the battle's own clock.</summary>
public sealed class UIMissionTimerUpdater : SceneComponent
{
    private const string LogTag = "UIMissionTimerUpdater";

    [Authored, Fill(From.Own)] private UIMissionTimer _uiTimer = null!;

    private SimulationTime _simulationTime = null!;
    private TimeSpan _startStamp;
    private bool _isRunning;

    [Inject]
    public void Constructor(SimulationTime simulationTime) => _simulationTime = simulationTime;

    /// <param name="startStamp">What the battle's clock showed when the time began.</param>
    public void Activate(TimeSpan startStamp)
    {
        _startStamp = startStamp;
        _uiTimer.SetActiveState();
        Show(forced: true);
        if (!_isRunning)
            _simulationTime.OnUpdate += OnUpdate;
        _isRunning = true;
        World.Log.Info($"Activated with stamp \"{startStamp.TotalSeconds}sec\"", LogTag);
    }

    public void Deactivate()
    {
        _uiTimer.StartBumpAnimation();
        Show(forced: true);
        Stop();
        World.Log.Info("Deactivated", LogTag);
    }

    protected override void WhenDestroyed() => Stop();

    private void OnUpdate(float step) => Show(forced: false);

    private void Show(bool forced) => _uiTimer.UpdateTimer(_simulationTime.TimeSpan - _startStamp, forced);

    private void Stop()
    {
        if (_isRunning)
            _simulationTime.OnUpdate -= OnUpdate;
        _isRunning = false;
    }
}
