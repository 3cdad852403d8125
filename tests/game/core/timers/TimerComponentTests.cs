/*
 * Runs timer components built from JSON in a world ticked about 17 ms at a time. TimerComponent is
 * driven both through ITimer and by enabling it, and switches itself off when it elapses.
 * ResetableTimerComponent starts with its scene, and its end can be put off.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class TimerComponentTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _world.Dispose();

    [Fact]
    public void CountsOncePerEnabling()
    {
        using var entered = _world.Enter();
        var component = _world.Stand<TimerComponent>("""{ "components": [ { "type": "TimerComponent", "on": false, "seconds": 0.05 } ] }""");
        ITimer timer = component;
        timer.Started += () => _notes.Add("started");
        timer.Stopped += () => _notes.Add("stopped");
        timer.Elapsed += () => _notes.Add("elapsed");
        Assert.Equal((TimeSpan.FromMilliseconds(50), true), (timer.Left, timer.Task.IsCompleted));

        timer.Start();
        _world.RunTicks(2);
        component.Pause();
        _world.RunTicks(9);
        // Two ticks of 17 ms take 34 of the 50 and leave 16; the nine paused ticks take nothing.
        // One more tick then ends the countdown.
        Assert.Equal((16, true), (timer.Left.Milliseconds, timer.IsPaused));
        component.Continue();
        _world.RunTicks(1);
        Assert.Equal(["started", "started", "elapsed", "stopped"], _notes);
        Assert.False(component.IsEnabled);

        _notes.Clear();
        component.Seconds = 0;
        component.Enable();
        // With 0 seconds the timer elapses within Enable, so "started" comes last.
        Assert.Equal(["elapsed", "stopped", "started"], _notes);
        Assert.False(component.IsEnabled);
    }

    [Fact]
    public void ResetPutsTheEndOff()
    {
        using var entered = _world.Enter();
        var timer = _world.Stand<ResetableTimerComponent>("""{ "components": [ { "type": "ResetableTimerComponent", "seconds": 0.5 } ] }""");
        timer.Elapsed.Add(() => _notes.Add("elapsed"));
        // 0.5 s is about 30 ticks, so each run of 25 falls short as long as both resets begin the
        // count again.
        _world.RunTicks(25);
        timer.ResetElapsedTime();
        _world.RunTicks(25);
        timer.ResetTimer();
        _world.RunTicks(25);
        Assert.Empty(_notes);
        // 90 ticks would hold about three intervals, but the timer elapses once.
        _world.RunTicks(90);
        Assert.Single(_notes);
        timer.StartTimer();
        timer.StopTimer();
        _world.RunTicks(90);
        Assert.Single(_notes);
    }
}
