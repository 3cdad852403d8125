/*
 * Tests waits, routines and delayed calls against a world that is ticked by hand, so that the
 * frame in which something goes on can be stated exactly. Asynchronous work is started with the
 * world entered, runs at once up to its first unfinished wait, and from there on is resumed by
 * ticks or by whoever completes what it waits for. The tests also settle what ends a wait, how
 * failures and cancellations come out, and that waiting costs no memory once it runs.
 */
namespace Engine.Tests;

public sealed class WaitTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The world is entered only while the work starts; later steps must find their way back to it
    /// by themselves. Forget hands failures to the world's log.
    /// </summary>
    private void Run(Func<Task> work)
    {
        using (_world.Enter())
            work().Forget();
    }

    /// <summary>
    /// Zero seconds still cost a frame, from 1 to 2. With the scale at 0, real time goes on and 0.2
    /// seconds take two ticks, up to frame 4, while a wait for game time does not end.
    /// </summary>
    [Fact]
    public void FrameAndSecondsFollowSimulatedTime()
    {
        var passed = new List<string>();
        Run(async () =>
        {
            passed.Add("at once");
            await Wait.NextFrame();
            passed.Add($"frame {_world.Clock.Frame}");
            await Wait.Seconds(0);
            passed.Add($"zero {_world.Clock.Frame}");
            _world.Clock.Scale = 0;
            await Wait.RealSeconds(0.2);
            passed.Add($"real {_world.Clock.Frame}");
            await Wait.Seconds(0.1);
            passed.Add("never");
        });
        for (var i = 0; i < 10; i++)
            _world.Tick(0.1f);
        Assert.Equal(["at once", "frame 1", "zero 2", "real 4"], passed);
    }

    /// <summary>
    /// Ticks are 0.1 seconds, so 0.25 seconds end with the third. Zero frames and negative times
    /// still wait for the next frame; a condition that is already true does not wait at all and
    /// ends in frame 0.
    /// </summary>
    [Theory]
    [InlineData("next frame", 1)]
    [InlineData("three frames", 3)]
    [InlineData("no frames", 1)]
    [InlineData("end of frame", 1)]
    [InlineData("less than no time", 1)]
    [InlineData("two and a half frames' time", 3)]
    [InlineData("until true", 0)]
    [InlineData("until the second frame", 2)]
    public void WaitEndsInItsFrame(string what, long frame)
    {
        // No frame has this number, so a wait that does not end within the four ticks fails the
        // test.
        var ended = -1L;
        Run(async () =>
        {
            await (what switch
            {
                "next frame" => Wait.NextFrame(),
                "three frames" => Wait.Frames(3),
                "no frames" => Wait.Frames(0),
                "end of frame" => Wait.EndOfFrame(),
                "less than no time" => Wait.Seconds(-1),
                "two and a half frames' time" => Wait.Seconds(0.25),
                "until true" => Wait.Until(() => true),
                "until the second frame" => Wait.Until(() => _world.Clock.Frame == 2),
                _ => throw new ArgumentException(what),
            });
            ended = _world.Clock.Frame;
        });
        for (var i = 0; i < 4; i++)
            _world.Tick(0.1f);
        Assert.Equal(frame, ended);
    }

    [Fact]
    public void WhatIsCompletedInAFrameHookGoesOnInsideTheCompletingCall()
    {
        var source = new TaskCompletionSource<int>();
        var got = 0;
        Run(async () => got = await Inner());
        using (_world.Enter())
        {
            // Both awaits, the inner and the outer, are resumed before SetResult returns, so no
            // tick is needed.
            source.SetResult(5);
            Assert.Equal(5, got);
        }

        async Task<int> Inner() => await source.Task;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnotherThreadsResultComesBackToTheLoop(bool isBetweenTicks)
    {
        var thread = 0;
        Run(async () =>
        {
            await Task.Run(() => { });
            thread = Environment.CurrentManagedThreadId;
        });
        // SpinUntil calls the condition on this thread, so the continuation runs here, be it
        // within a tick or within ResumeReady between ticks. It gives up after five seconds.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            if (isBetweenTicks)
                _world.ResumeReady();
            else
                _world.Tick(0);
            return thread != 0;
        }, 5000));
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public void AllEndsWithTheFirstFailureWhileTheOthersRunOn()
    {
        // Is not completed, so a wait for all that needed every task to end would leave the
        // failure unseen.
        var slow = new TaskCompletionSource();
        var failed = false;
        Run(async () =>
        {
            try
            {
                await Wait.All(slow.Task, Task.FromException(new InvalidOperationException()));
            }
            catch (InvalidOperationException)
            {
                failed = true;
            }
        });
        Assert.True(failed);
    }

    [Fact]
    public void CancelledWaitEndsSilentlyWhereAsked()
    {
        using var stop = new CancellationTokenSource();
        bool? cancelled = null;
        Run(async () => cancelled = await Wait.Seconds(100, stop.Token).OrCancelled());
        _world.Tick(0.1f);
        // Cancelling does not resume the wait on the spot: the result is still null here and
        // arrives with the next tick.
        stop.Cancel();
        Assert.Null(cancelled);
        _world.Tick(0.1f);
        Assert.True(cancelled);
    }

    /// <summary>
    /// The winner is given by its position among the arguments, so the second task gives 1. If the
    /// first task to end has failed, its exception comes through instead.
    /// </summary>
    [Fact]
    public void FirstGivesTheWinnerOrItsFailure()
    {
        var (slow, fast) = (new TaskCompletionSource(), new TaskCompletionSource());
        var ends = new List<string>();
        Run(async () => ends.Add($"{await Wait.First(slow.Task, fast.Task)} won"));
        Run(async () => ends.Add((await Record.ExceptionAsync(() => Wait.First(slow.Task, Own())))!.Message));
        using (_world.Enter())
            fast.SetResult();
        Assert.Equal(["1 won", "own", "broken"], ends);

        async Task Own()
        {
            await fast.Task;
            ends.Add("own");
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>
    /// Ending the routine does not cut it off in the middle: it runs on to its next wait, which
    /// then throws, so "cleaned up" is noted from the finally block. On an inactive host the work
    /// does not even begin.
    /// </summary>
    [Theory]
    [InlineData("nothing", "begun, goes on, comes back")]
    [InlineData("stops itself", "begun, goes on, cleaned up")]
    [InlineData("deactivates its host", "begun, goes on, cleaned up")]
    [InlineData("destroys its host", "begun, goes on, cleaned up")]
    [InlineData("starts on an inactive host", "")]
    public void RoutineMayEndItselfFromWithin(string how, string expected)
    {
        var owner = new SceneObject(_world, "o") { Active = how != "starts on an inactive host" };
        var notes = new List<string>();
        // Set when Run returns. The work reads it only after its first wait, when it is no longer
        // null.
        Routine? routine = null;
        using (_world.Enter())
            routine = owner.Add<Recorder>().Run(Work);
        for (var i = 0; i < 4; i++)
            _world.Tick(0.1f);
        Assert.Equal(expected, string.Join(", ", notes));
        Assert.False(routine.IsRunning);

        async Task Work(CancellationToken token)
        {
            notes.Add("begun");
            await Wait.NextFrame(token);
            if (how == "stops itself")
                routine!.Stop();
            if (how == "deactivates its host")
                owner.Active = false;
            if (how == "destroys its host")
                owner.Destroy();
            notes.Add("goes on");
            // Changes only if the second wait ends normally, so the note tells whether the routine
            // came back or was cancelled.
            var last = "cleaned up";
            try
            {
                await Wait.NextFrame(token);
                last = "comes back";
            }
            finally
            {
                notes.Add(last);
            }
        }
    }

    /// <summary>
    /// Of five ticks, the first brings "after" and the second and fourth bring "every". "cancelled"
    /// was called off at once, and "gone" lost its component before its 0.2 seconds were over.
    /// </summary>
    [Fact]
    public void DelayedCallsEndWithTheirComponentOrWhenCancelled()
    {
        var owner = new SceneObject(_world, "o");
        var (kept, gone) = (owner.Add<Recorder>(), owner.Add<Recorder>());
        var calls = new List<string>();
        using (_world.Enter())
        {
            kept.After(0.1f, () => calls.Add("after"));
            kept.After(0.1f, () => calls.Add("cancelled")).Cancel();
            kept.Every(0.2f, () => calls.Add("every"));
            gone.After(0.2f, () => calls.Add("gone"));
        }

        gone.Destroy();
        // Neither depends on whether the object is active.
        owner.Active = false;
        for (var i = 0; i < 5; i++)
            _world.Tick(0.1f);
        Assert.Equal(["after", "every", "every"], calls);
    }

    [Fact]
    public void FailureOfAForgottenTaskIsLogged()
    {
        Run(async () =>
        {
            await Wait.NextFrame();
            throw new InvalidOperationException("later");
        });
        // A cancelled wait is not a failure, so it must leave no line beside that of the
        // exception.
        Run(async () => await Wait.NextFrame(new CancellationToken(canceled: true)));
        _world.Tick(0.1f);
        Assert.Contains("later", Assert.Single(_world.Log.Lines));
        // On a worker thread there is no log: the exception goes to the caller, and the process continues.
        Assert.Throws<InvalidOperationException>(() => Task.CompletedTask.Forget());
    }

    [Fact]
    public void RoutineEndsWithItsObjectNotWithItsComponent()
    {
        var owner = new SceneObject(_world, "o");
        var component = owner.Add<Recorder>();
        var frames = 0;
        using (_world.Enter())
        {
            component.Run(async token =>
            {
                while (true)
                {
                    frames++;
                    await Wait.NextFrame(token);
                }
            });
        }

        // The routine has already run up to its first wait, without a tick.
        Assert.Equal(1, frames);
        component.SwitchedOn = false;
        _world.Tick(0.1f);
        Assert.Equal(2, frames);
        // Deactivating the object ends the routine for good: activating it again does not bring it
        // back, and the count stays at 2.
        owner.Active = false;
        _world.Tick(0.1f);
        owner.Active = true;
        _world.Tick(0.1f);
        Assert.Equal(2, frames);
    }

    [Fact]
    public void WaitsAllocateNothingInTheSteadyState()
    {
        Run(async () =>
        {
            while (!_world.IsQuitting)
                await Wait.NextFrame();
        });
        using var stop = new CancellationTokenSource();
        // The same loop with a token, as a wait that can be cancelled has more to keep track of
        // than a plain one.
        Run(async () =>
        {
            while (!await Wait.NextFrame(stop.Token).OrCancelled())
            {
            }
        });
        // An unmeasured first round, so that one-time allocations do not count.
        Tick();
        Allocations.AssertNone(Tick);

        void Tick()
        {
            for (var i = 0; i < 100; i++)
                _world.Tick(0.01f);
        }
    }
}
