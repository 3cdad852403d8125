namespace Vortane.Infrastructure;

/// <summary>
/// Counts an interval down frame by frame. Each frame counts as whole milliseconds, so at 60 frames a second one
/// second is over in the 59th. An interval of zero elapses inside <see cref="Start"/>.
/// </summary>
public class Timer(TimeSpan interval, bool ignoreTimeScale) : ITimer, IDisposable
{
    private CancellationTokenSource? _tokenSource;

    public virtual event Action? Started;
    public virtual event Action? Paused;
    public virtual event Action? Stopped;
    public virtual event Action? Ticked;
    public virtual event Action? Elapsed;

    public virtual TimeSpan Interval { get; } = interval;

    public virtual TimeSpan Passed { get; protected set; }

    public virtual TimeSpan Left => Interval - Passed;

    public virtual Task Task { get; private set; } = Task.CompletedTask;

    public virtual bool IsPaused { get; private set; }

    public virtual bool IsElapsed => Left <= TimeSpan.Zero;

    public virtual bool IgnoreTimeScale { get; } = ignoreTimeScale;

    public virtual void Start()
    {
        if (IsPaused)
        {
            IsPaused = false;
        }
        else
        {
            CancelCountdown();
            Passed = TimeSpan.Zero;
            _tokenSource = new CancellationTokenSource();
            Task = TimerRoutine(_tokenSource.Token);
            Task.Forget();
        }

        Started?.Invoke();
    }

    public virtual void Pause()
    {
        if (IsPaused)
            return;
        IsPaused = true;
        Paused?.Invoke();
    }

    public virtual void Stop()
    {
        CancelCountdown();
        IsPaused = false;
        Task = Task.CompletedTask;
        Stopped?.Invoke();
    }

    public virtual void Dispose()
    {
        CancelCountdown();
        GC.SuppressFinalize(this);
    }

    private async Task TimerRoutine(CancellationToken token)
    {
        while (!token.IsCancellationRequested && Left > TimeSpan.Zero)
        {
            await Wait.NextFrame();
            if (token.IsCancellationRequested)
                return;
            if (!IsPaused)
                Tick();
        }

        if (!token.IsCancellationRequested)
            Elapsed?.Invoke();
    }

    private void Tick()
    {
        Passed += CalcDeltaTime();
        Ticked?.Invoke();
    }

    private TimeSpan CalcDeltaTime()
    {
        var clock = World.Current.Clock;
        return (IgnoreTimeScale ? clock.RealDelta : clock.Delta).ToTimeSpan();
    }

    private void CancelCountdown() => Cancellation.End(ref _tokenSource);
}
