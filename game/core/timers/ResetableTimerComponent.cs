namespace Vortane.Infrastructure;

/// <summary>
/// Counts game time from the moment it is enabled and raises one event at the end. A reset before that postpones the
/// event.
/// </summary>
public sealed class ResetableTimerComponent : Component, INormalised
{
    /// <summary>The shortest and longest time that content can set; code may set any.</summary>
    public const float MinSeconds = 0, MaxSeconds = 3600;

    [Authored] public SceneEvent Elapsed = new();
    [Authored] public float Seconds;

    private float _elapsedSeconds;
    private Routine? _timerRoutine;

    [Callable]
    public void StartTimer()
    {
        StopTimer();
        ResetElapsedTime();
        _timerRoutine = this.Run(Count);
    }

    /// <summary>Starts from zero, even if it was stopped.</summary>
    [Callable]
    public void ResetTimer() => StartTimer();

    /// <summary>Sets a running timer back to zero.</summary>
    [Callable]
    public void ResetElapsedTime() => _elapsedSeconds = 0;

    [Callable]
    public void StopTimer() => _timerRoutine?.Stop();

    void INormalised.Normalise(string address) => Seconds = Math.Clamp(Seconds, MinSeconds, MaxSeconds);

    protected override void OnEnabled() => StartTimer();

    protected override void OnDisabled() => StopTimer();

    private async Task Count(CancellationToken token)
    {
        while (_elapsedSeconds < Seconds)
        {
            await Wait.NextFrame(token);
            _elapsedSeconds += World.Clock.Delta;
        }

        Elapsed.Invoke();
    }
}
