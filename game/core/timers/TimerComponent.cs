namespace Vortane.Infrastructure;

/// <summary>
/// A countdown for scenes and templates. It starts from zero whenever the component is enabled, and disables the
/// component at its end. Starting and stopping the timer is the same as enabling and disabling the component.
/// </summary>
public sealed class TimerComponent : Component, ITimer, IDisposable, INormalised
{
    /// <summary>The shortest and longest time that content can set; code may set any.</summary>
    public const float MinSeconds = 0, MaxSeconds = 3600;

    [Authored] public float Seconds;
    [Authored] public SceneEvent Started = new();
    [Authored] public SceneEvent Paused = new();
    [Authored] public SceneEvent Stopped = new();
    [Authored] public SceneEvent Ticked = new();
    [Authored] public SceneEvent Elapsed = new();

    private Timer? _timerInstance;

    /// <summary>Applies from the next time it is enabled.</summary>
    [field: Authored] public bool IgnoreTimeScale { get; set; }

    public TimeSpan Interval => Seconds.ToTimeSpan();

    public TimeSpan Passed => _timerInstance?.Passed ?? TimeSpan.Zero;

    public TimeSpan Left => _timerInstance?.Left ?? Interval;

    public Task Task => _timerInstance?.Task ?? Task.CompletedTask;

    public bool IsPaused => _timerInstance is { IsPaused: true };

    public bool IsElapsed => _timerInstance is { IsElapsed: true };

    event Action? IReadOnlyTimer.Started
    {
        add => Started.Add(value!);
        remove => Started.Remove(value!);
    }

    event Action? IReadOnlyTimer.Paused
    {
        add => Paused.Add(value!);
        remove => Paused.Remove(value!);
    }

    event Action? IReadOnlyTimer.Stopped
    {
        add => Stopped.Add(value!);
        remove => Stopped.Remove(value!);
    }

    event Action? IReadOnlyTimer.Elapsed
    {
        add => Elapsed.Add(value!);
        remove => Elapsed.Remove(value!);
    }

    event Action? IReadOnlyTickable.Ticked
    {
        add => Ticked.Add(value!);
        remove => Ticked.Remove(value!);
    }

    void ITimer.Start() => Enable();

    void ITimer.Stop() => Disable();

    [Callable]
    public void Pause() => _timerInstance?.Pause();

    /// <summary>Resumes a paused countdown; otherwise starts again from zero.</summary>
    [Callable]
    public void Continue() => _timerInstance?.Start();

    /// <summary>Destroys its scene object.</summary>
    public void Dispose() => SceneObject.Destroy();

    void INormalised.Normalise(string address) => Seconds = Math.Clamp(Seconds, MinSeconds, MaxSeconds);

    protected override void OnEnabled()
    {
        if (_timerInstance is null || !((float)_timerInstance.Interval.TotalSeconds).Near(Seconds) || _timerInstance.IgnoreTimeScale != IgnoreTimeScale)
        {
            DropTimer();
            _timerInstance = new Timer(Interval, IgnoreTimeScale);
            _timerInstance.Started += OnTimerStarted;
            _timerInstance.Paused += OnTimerPaused;
            _timerInstance.Stopped += OnTimerStopped;
            _timerInstance.Ticked += OnTimerTicked;
            _timerInstance.Elapsed += OnTimerElapsed;
        }

        _timerInstance.Start();
    }

    protected override void OnDisabled() => _timerInstance?.Stop();

    protected override void WhenDestroyed() => DropTimer();

    private void DropTimer()
    {
        if (_timerInstance is null)
            return;
        _timerInstance.Started -= OnTimerStarted;
        _timerInstance.Paused -= OnTimerPaused;
        _timerInstance.Stopped -= OnTimerStopped;
        _timerInstance.Ticked -= OnTimerTicked;
        _timerInstance.Elapsed -= OnTimerElapsed;
        _timerInstance.Dispose();
    }

    private void OnTimerStarted() => Started.Invoke();

    private void OnTimerPaused() => Paused.Invoke();

    private void OnTimerStopped() => Stopped.Invoke();

    private void OnTimerTicked() => Ticked.Invoke();

    private void OnTimerElapsed()
    {
        Elapsed.Invoke();
        Disable();
    }
}
