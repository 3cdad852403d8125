namespace Vortane.Infrastructure;

/// <summary>
/// Counts an interval down frame by frame. Each frame counts as whole milliseconds, so at 60 frames a second one
/// second is over in the 59th. An interval of zero elapses inside <see cref="Start"/>.
/// </summary>
public class Timer(TimeSpan interval, bool ignoreTimeScale) : ITimer, IDisposable
{
    /// <summary>The frame of the start, from whose next one on it counts; none while nothing is counted.</summary>
    private long? _startedIn;

    /// <summary>A countdown that is replaced or started again at once goes on in the same routine: bars do so with each hit.</summary>
    private bool _isRoutineRunning;

    /// <summary>Made for whoever asks, which hardly anybody does.</summary>
    private TaskCompletionSource? _end;

    public virtual event Action? Started;
    public virtual event Action? Paused;
    public virtual event Action? Stopped;
    public virtual event Action? Ticked;
    public virtual event Action? Elapsed;

    public virtual TimeSpan Interval { get; } = interval;

    public virtual TimeSpan Passed { get; protected set; }

    public virtual TimeSpan Left => Interval - Passed;

    public virtual Task Task => _end?.Task ?? (_startedIn is null ? Task.CompletedTask : (_end = NewEnd()).Task);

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
            EndCountdown();
            Passed = TimeSpan.Zero;
            _startedIn = World.Current.Clock.Frame;
            if (!_isRoutineRunning)
                TimerRoutine().Forget();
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
        EndCountdown();
        IsPaused = false;
        Stopped?.Invoke();
    }

    public virtual void Dispose()
    {
        EndCountdown();
        GC.SuppressFinalize(this);
    }

    private static TaskCompletionSource NewEnd() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    private async Task TimerRoutine()
    {
        _isRoutineRunning = true;
        try
        {
            while (_startedIn is not null)
            {
                if (IsElapsed)
                {
                    EndCountdown();
                    Elapsed?.Invoke();
                    continue;
                }

                await Wait.NextFrame();
                if (!IsPaused && _startedIn < World.Current.Clock.Frame)
                    Tick();
            }
        }
        catch (Exception failure)
        {
            EndCountdown();
            _end = NewEnd();
            _end.SetException(failure);
            throw;
        }
        finally
        {
            _isRoutineRunning = false;
        }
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

    private void EndCountdown()
    {
        _startedIn = null;
        _end?.TrySetResult();
        _end = null;
    }
}
