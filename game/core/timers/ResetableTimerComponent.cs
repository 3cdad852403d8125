namespace Vortane.Infrastructure;

/// <summary>Counts game time from its enabling on and raises one event at the end. Whoever resets it in time puts that off.</summary>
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

    /// <summary>Starts from zero, also when it has stopped.</summary>
    [Callable]
    public void ResetTimer() => StartTimer();

    /// <summary>Back to zero for one that runs.</summary>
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
