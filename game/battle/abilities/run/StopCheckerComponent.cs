namespace Vortane.Core.Battle.Impact;

/// <summary>Checks regularly whether a run is over.</summary>
public sealed class StopCheckerComponent : SceneComponent
{
    private readonly ILogger _logger = LoggerFactory.CreateLogger(nameof(_conditions));

    [Authored, Fill(From.Own | From.Children)] private StopConditionBase[] _conditions = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _checkInterval = 0.3f;

    private float _lastCheckElapsed;

    public event Action? BecomeReadyToStop;

    public bool IsChecking { get; private set; }

    public bool IsReadyToStop { get; private set; }

    public void Configure(RunConfig config)
    {
        foreach (var condition in _conditions)
            condition.Configure(config);
    }

    public void StartChecking()
    {
        IsChecking = true;
        IsReadyToStop = false;
        _lastCheckElapsed = 0;
        foreach (var condition in _conditions)
            condition.Init();
        _logger.LogInfo("Start Checking");
    }

    public void StopChecking()
    {
        IsChecking = IsReadyToStop = false;
        foreach (var condition in _conditions)
            condition.Deinit();
        _logger.LogInfo("Stop Checking");
    }

    /// <summary>
    /// Counts the steps in which the unit moves. In frames, the length of a run would depend on the frame rate, and would
    /// not fit the marked ground.
    /// </summary>
    protected override void FixedStep()
    {
        if (IsReadyToStop || !IsChecking)
            return;
        var step = World.Clock.FixedStep;
        var isDue = _lastCheckElapsed > _checkInterval - step / 2;
        // The unit only moves at the end of this step.
        _lastCheckElapsed = isDue ? step : _lastCheckElapsed + step;
        if (!isDue)
            return;
        if (Array.Find(_conditions, condition => condition.IsTrue()) is { } reason)
        {
            SetReadyToStop(reason);
            return;
        }

        foreach (var condition in _conditions)
            condition.Tick();
    }

    private void SetReadyToStop(StopConditionBase condition)
    {
        IsReadyToStop = true;
        BecomeReadyToStop?.Invoke();
        _logger.LogInfo($"Ready To Stop by {condition.GetType().Name}");
    }
}
