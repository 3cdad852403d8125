namespace Vortane.Infrastructure;

/// <summary>
/// Counts an interval down frame by frame. Each frame counts as whole milliseconds, so at 60 frames a second one
/// second is over in the 59th. An interval of zero elapses inside <see cref="Start"/>.
/// </summary>
public class Timer(TimeSpan interval, bool ignoreTimeScale) : ITimer, IDisposable
{
    /// <summary>The frame of the start: counting begins with the next one. None while nothing is counted.</summary>
    private long? _startedIn;

    /// <summary>
    /// A countdown that is started as soon as another one ends continues in the same routine, because bars restart theirs
    /// with each hit.
    /// </summary>
    private bool _isRoutineRunning;

    /// <summary>The number of the current countdown: a listener may end the one that it is called for and start the next.</summary>
    private int _number = 1;

    /// <summary>The number of the countdown whose listeners are being called; 0 at other times.</summary>
    private int _raisedNumber;

    /// <summary>Made when <see cref="Task"/> is first read, which is rare.</summary>
    private TaskCompletionSource? _end;

    /// <summary>
    /// The task of a countdown that one of its own listeners has ended, until the other listeners have been called too.
    /// </summary>
    private TaskCompletionSource? _pendingEnd;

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
        while (_startedIn is not null)
        {
            if (IsElapsed)
            {
                Raise(Elapsed, isOver: true);
                continue;
            }

            await Wait.NextFrame();
            if (IsPaused || !(_startedIn < World.Current.Clock.Frame))
                continue;
            Passed += CalcDeltaTime();
            Raise(Ticked, isOver: false);
        }

        _isRoutineRunning = false;
    }

    /// <summary>A listener that fails ends the countdown that it was called for, never one that was started meanwhile.</summary>
    private void Raise(Action? listeners, bool isOver)
    {
        Exception? failure = null;
        _raisedNumber = _number;
        try
        {
            listeners?.Invoke();
        }
        catch (Exception thrown)
        {
            failure = thrown;
            World.Current.Log.Exception(failure);
        }

        var isEnded = _number != _raisedNumber;
        _raisedNumber = 0;
        if (isEnded)
        {
            Complete(_pendingEnd, failure);
            _pendingEnd = null;
        }
        else if (failure is not null)
        {
            _startedIn = null;
            // Made even if nobody has read it yet: a later reader must see the failure too.
            Complete(_end ??= NewEnd(), failure);
        }
        else if (isOver)
        {
            EndCountdown();
        }
    }

    private static void Complete(TaskCompletionSource? end, Exception? failure)
    {
        if (failure is null)
            end?.TrySetResult();
        else
            end?.TrySetException(failure);
    }

    private TimeSpan CalcDeltaTime()
    {
        var clock = World.Current.Clock;
        return (IgnoreTimeScale ? clock.RealDelta : clock.Delta).ToTimeSpan();
    }

    private void EndCountdown()
    {
        if (_number == _raisedNumber)
            _pendingEnd = _end;
        else
            _end?.TrySetResult();
        (_startedIn, _end) = (null, null);
        _number++;
    }
}
