/*
 * Checks the plain Timer in a world that is ticked by hand. Listen writes the timer's events into
 * _notes, so the tests compare their order as well as Passed, Left and Task. The task of a
 * countdown completes when it elapses or is stopped, and faults when a listener throws. Each test
 * enters the world before it makes its timer.
 */
using Engine.Tests;

namespace Vortane.Infrastructure.Tests;

public sealed class TimerTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _world.Dispose();

    [Fact]
    public void EachFrameCountsAsWholeMilliseconds()
    {
        using var entered = _world.Enter();
        var timer = Listen(1);
        timer.Start();
        // 58 ticks of 17 ms make 986, short of 1000; the 59th reaches 1003. The ticks after it add
        // nothing, so Passed stays at 1003, beyond the interval.
        _world.RunTicks(58);
        Assert.False(timer.IsElapsed);
        Assert.False(timer.Task.IsCompleted);
        _notes.Clear();
        _world.RunTicks(9);
        Assert.Equal(["ticked", "elapsed"], _notes);
        Assert.True(timer.Task.IsCompleted);
        Assert.Equal(TimeSpan.FromMilliseconds(59 * 17), timer.Passed);
    }

    [Fact]
    public void NoIntervalElapsesInsideTheStart()
    {
        using var entered = _world.Enter();
        var timer = Listen(0);
        timer.Start();
        // Elapsed is raised from within Start, ahead of Started, and no tick is needed.
        Assert.Equal(["elapsed", "started"], _notes);
        Assert.True(timer.Task.IsCompleted);
    }

    [Fact]
    public void PausedTimerGoesOnWhereItStood()
    {
        using var entered = _world.Enter();
        var timer = Listen(0.05f);
        timer.Start();
        _world.RunTicks(2);
        timer.Pause();
        // Pausing a paused timer raises no second event.
        timer.Pause();
        _world.RunTicks(9);
        Assert.Equal(TimeSpan.FromMilliseconds(34), timer.Passed);
        // Start continues a paused countdown at 34 ms, so one tick makes 51 and ends the 50.
        timer.Start();
        _world.RunTicks(1);
        Assert.Equal(["started", "ticked", "ticked", "paused", "started", "ticked", "elapsed"], _notes);
    }

    [Fact]
    public void RestartAndStopSilenceTheOldCountdown()
    {
        using var entered = _world.Enter();
        var timer = Listen(0.05f);
        timer.Start();
        _world.RunTicks(2);
        // Start on a running timer begins again from zero, with another "started" but no
        // "stopped".
        timer.Start();
        Assert.Equal(TimeSpan.Zero, timer.Passed);
        _world.RunTicks(2);
        timer.Stop();
        _world.RunTicks(9);
        Assert.Equal(["started", "ticked", "ticked", "started", "ticked", "ticked", "stopped"], _notes);
        // Stopping completes the task without marking the timer as elapsed, and Left keeps 50 - 34
        // = 16 ms.
        Assert.Equal((false, true, TimeSpan.FromMilliseconds(16)), (timer.IsElapsed, timer.Task.IsCompleted, timer.Left));
    }

    [Fact]
    public void PausingWithoutCountdownHoldsOnlyTheNextStart()
    {
        using var entered = _world.Enter();
        var timer = Listen(0.01f);
        // With no countdown to hold, Pause still raises its event and holds back the next Start:
        // "started" is heard, but two ticks count nothing. The Start after that runs, and one tick
        // of 17 ms passes the 10.
        timer.Pause();
        timer.Start();
        _world.RunTicks(2);
        Assert.Equal(["paused", "started"], _notes);
        timer.Start();
        _world.RunTicks(1);
        Assert.True(timer.IsElapsed);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void OnlyRealTimePassesWhileTheGameStands(bool ignoreTimeScale, bool elapses)
    {
        using var entered = _world.Enter();
        _world.Clock.Scale = 0;
        var timer = Listen(0.05f, ignoreTimeScale);
        timer.Start();
        _world.RunTicks(3);
        Assert.Equal(elapses, timer.IsElapsed);
        // Both timers raise Ticked at scale 0, but only the one that ignores the scale gains 3 *
        // 17 = 51 ms and elapses.
        Assert.Equal(3, _notes.Count(what => what == "ticked"));
    }

    [Theory]
    [InlineData("ticked")]
    [InlineData("elapsed")]
    public void FailingListenerEndsOnlyTheCountdownThatItHears(string at)
    {
        using var entered = _world.Enter();
        var timer = new Timer(TimeSpan.FromSeconds(0.05), ignoreTimeScale: false);
        var (calls, ends) = (0, 0);
        // Call 1 throws and faults the first countdown. Call 2 restarts the timer and then throws,
        // which must fault the second task and not the countdown just started. From call 3 on
        // nothing throws, so the third countdown elapses.
        Action listeners = () =>
        {
            if (++calls == 2)
                timer.Start();
        };
        listeners += () =>
        {
            if (calls <= 2)
                throw new InvalidOperationException("broken");
        };
        if (at == "ticked")
            timer.Ticked += listeners;
        else
            timer.Elapsed += listeners;
        // Subscribed last, so a listener that throws in Elapsed keeps it from being called, and
        // only the third countdown is counted.
        timer.Elapsed += () => ends++;

        timer.Start();
        _world.RunTicks(9);
        Assert.True(timer.Task.IsFaulted);
        timer.Start();
        // Taken now, because the restart inside the listener gives the timer another task.
        var second = timer.Task;
        _world.RunTicks(9);
        Assert.True(second.IsFaulted);
        Assert.Equal((true, true, 1), (timer.IsElapsed, timer.Task.IsCompletedSuccessfully, ends));
    }

    [Fact]
    public void CountdownIsOverWhenAllHaveHeardOfItsEnd()
    {
        using var entered = _world.Enter();
        var timer = Listen(0.05f);
        timer.Start();
        var first = timer.Task;
        var wasOver = false;
        timer.Elapsed += timer.Start;
        // Elapsed comes with the third tick, and the first task completes only after its listeners
        // have run, even though one of them restarts the timer. The fourth tick belongs to the new
        // countdown, which is still running at the end.
        timer.Elapsed += () => wasOver |= first.IsCompleted;
        _world.RunTicks(4);
        Assert.Equal((false, true, false), (wasOver, first.IsCompletedSuccessfully, timer.IsElapsed));
    }

    /// <summary>Bars restart their timers with every hit.</summary>
    [Fact]
    public void RestartsAllocateNothing()
    {
        using var entered = _world.Enter();
        var timer = new Timer(TimeSpan.FromSeconds(0.05), ignoreTimeScale: false);
        timer.Start();
        Allocations.AssertNone(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                timer.Start();
                // 0, 1 or 2 ticks make at most 34 of the 50 ms, so each restart meets a countdown
                // that is still running.
                _world.RunTicks(i % 3);
            }
        });
    }

    /// <summary>
    /// Subscribes before the caller starts the timer, so that the first "started" is noted too.
    /// </summary>
    private Timer Listen(float seconds, bool ignoreTimeScale = false)
    {
        var timer = new Timer(TimeSpan.FromSeconds(seconds), ignoreTimeScale);
        timer.Started += () => _notes.Add("started");
        timer.Paused += () => _notes.Add("paused");
        timer.Stopped += () => _notes.Add("stopped");
        timer.Elapsed += () => _notes.Add("elapsed");
        ((IReadOnlyTickable)timer).Ticked += () => _notes.Add("ticked");
        return timer;
    }
}
