/*
 * Drives tweens and sequences through a real world that is ticked by hand, mostly in steps of 0.1
 * seconds. Most tweens move one shared field and listeners add to one list of notes, so a test
 * compares the value and the order of the notes with what was reckoned beforehand. xUnit makes a
 * new instance for each test, so world, value and notes start fresh.
 */
namespace Engine.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];
    private float _value;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Linear easing keeps the values in between easy to reckon: half the time is half the way.
    /// </summary>
    private Tween To(float end, double seconds, object? target = null) =>
        _world.Tweens.To(() => _value, value => _value = value, end, seconds, target).Eased(Ease.Linear);

    private Tween Noted(Tween tween, string note) => tween.OnEnd(() => _notes.Add(note));

    private void Run(int ticks, float seconds = 0.1f)
    {
        for (var i = 0; i < ticks; i++)
            _world.Tick(seconds);
    }

    /// <summary>
    /// The delay uses up the first tick, and the start value is read after it: 5, not 0. Five more
    /// ticks are half of the one second: 5 + 0.5 * (10 - 5) = 7.5.
    /// </summary>
    [Fact]
    public void StartsWithTheNextPhaseFromTheValueThatStandsThen()
    {
        To(10, 1).Delayed(0.1f);
        Assert.Equal(0, _value);
        _value = 5;
        Run(1);
        Assert.Equal(5, _value, 1e-4f);
        Run(5);
        Assert.Equal(7.5f, _value, 1e-4f);
        Run(5);
        Assert.Equal(10, _value);
    }

    [Fact]
    public void SequenceLosesNothingAtItsSeamsAndStartsEachPartFromWhatStands()
    {
        // After 0.3 seconds the first part is over by 0.05, which the second part gets: 0.05 / 0.2
        // of the way from 1 to 3 is 1.5.
        Noted(_world.Tweens.Sequence().Append(Noted(To(1, 0.25), "a")).Append(Noted(To(3, 0.2), "b")).Call(() => _notes.Add("call")), "all");
        Run(3);
        Assert.Equal(1.5f, _value, 1e-3f);
        Assert.Equal(["a"], _notes);
        Run(2);
        Assert.Equal(3, _value);
        Assert.Equal(["a", "b", "call", "all"], _notes);
    }

    [Fact]
    public void CompleteReachesAllEndsInOrderBeforeItReturns()
    {
        var inner = _world.Tweens.Sequence().Append(Noted(To(1, 1), "first")).Append(Noted(To(2, 1), "second"));
        // The inserted tween has no length and ends at 0.5, ahead of "first" at 1 and "second" at
        // 2, so its 9 is overwritten.
        var outer = _world.Tweens.Sequence().Append(Noted(inner, "inner")).Insert(0.5, Noted(To(9, 0), "early"));
        outer.OnEnd(() => _notes.Add("outer"));
        outer.Complete();
        outer.Complete();
        Assert.Equal(2, _value);
        Assert.Equal(["early", "first", "second", "inner", "outer"], _notes);
        Assert.False(outer.IsPlaying);
    }

    [Fact]
    public void KilledPartLeavesAGapAndNeverEnds()
    {
        var fadeIn = Noted(To(1, 0.1), "in");
        _world.Tweens.Sequence().Wait(0.2).Append(fadeIn).Call(() => _notes.Add("after"));
        fadeIn.Kill();
        Run(5);
        Assert.Equal(0, _value);
        Assert.Equal(["after"], _notes);
    }

    [Theory]
    [InlineData("restart", 2, LoopKind.Restart, 10)]
    [InlineData("out and back", 2, LoopKind.ThereAndBack, 0)]
    [InlineData("endless goes to the end of its round", Tween.Endless, LoopKind.Restart, 10)]
    public void Loops(string why, int rounds, LoopKind kind, float end)
    {
        // Six ticks are one and a half rounds of 0.4 seconds, where both kinds stand at 5.
        // Complete then goes to the end of the last round or, if the rounds are endless, of the
        // current one.
        var tween = To(10, 0.4).Looped(rounds, kind);
        Run(6);
        Assert.True(Math.Abs(_value - 5) < 0.01f, $"{why}: {_value}");
        tween.Complete();
        Assert.True(_value == end, $"{why}: {_value}");
    }

    [Fact]
    public void EndsSilentlyWithItsTarget()
    {
        var target = new SceneObject(_world, "o");
        Noted(To(1, 1, target), "never");
        Noted(To(1, 1).TiedTo(target), "never");
        // The sequence has no target of its own, yet losing the target of its tween silences its
        // call and its end too.
        Noted(_world.Tweens.Sequence().Append(To(1, 0.2, target)).Call(0.5, () => _notes.Add("never")), "never");
        Run(1);
        target.Destroy();
        Run(20);
        Assert.Empty(_notes);
        Assert.Empty(_world.Log.Lines);
    }

    [Fact]
    public void AllOfATargetAreFoundWhoeverMadeThem()
    {
        var target = new object();
        Noted(To(1, 1, target), "alone");
        _world.Tweens.Sequence().Append(Noted(To(2, 1, target), "inside"));
        Noted(To(3, 5), "other");
        _world.Tweens.CompleteAll(target);
        Assert.Equal(["alone", "inside"], _notes);
    }

    [Fact]
    public void AwaitingAKilledOneEndsAsACancelledWait()
    {
        var tween = To(1, 1);
        bool? cancelled = null;
        using var entered = _world.Enter();
        Await().Forget();
        // Kill resumes the waiting task before it returns, so the result can be checked without a
        // tick.
        tween.Kill();
        Assert.True(cancelled);

        var killedBefore = To(1, 1);
        killedBefore.Kill();
        Assert.True(killedBefore.Ended.IsCanceled);

        async Task Await() => cancelled = await tween.Ended.OrCancelled();
    }

    [Fact]
    public void AFailingOneIsOverAndAFailingListenerIsLoggedWhileAllOthersGoOn()
    {
        // The setter throws in the first tick. If the tween were not dropped then, the second tick
        // would log it again and there would be more than two lines.
        _world.Tweens.To(() => 0f, _ => throw new InvalidOperationException("gone"), 1, 1);
        To(1, 0.1).OnStep(() => throw new InvalidOperationException("heard")).OnStep(() => _notes.Add("step")).OnEnd(() => _notes.Add("end"));
        Run(2);
        Assert.Equal(["step", "end"], _notes);
        Assert.Equal(2, _world.Log.Lines.Count);
    }

    [Fact]
    public void PausedOnePlaysWhenAskedAndOnlyOnce()
    {
        var tween = To(1, 0.2).Paused();
        Run(3);
        Assert.Equal((0f, false), (_value, tween.IsPlaying));
        tween.Play();
        Assert.True(tween.IsPlaying);
        Run(3);
        Assert.Equal(1, _value);
        tween.Play();
        Assert.False(tween.IsPlaying);
    }

    [Theory]
    [InlineData("in the middle", 3)]
    [InlineData("after its end", 9)]
    public void RestartedOneBeginsWithWhatStandsThen(string why, int ticks)
    {
        var tween = _world.Tweens.Sequence().Append(Noted(To(10, 0.2), "there")).Append(To(0, 0.2)).OnEnd(() => _notes.Add("back"));
        Run(ticks);
        // The value is changed after the restart but before the next tick, and still counts as the
        // start: half the way from 6 to 10 is 8. The note count taken here cuts off what the first
        // run noted.
        tween.Restart();
        (_value, var before) = (6, _notes.Count);
        Run(1);
        Assert.Equal(8, _value, 1e-3f);
        Run(3);
        Assert.True(_value == 0 && _notes[before..] is ["there", "back"], $"{why}: {_value}, {string.Join(", ", _notes)}");
    }

    [Fact]
    public void UnscaledOneRunsWhileTheGameIsPaused()
    {
        _world.Clock.Scale = 0;
        To(1, 0.2).Unscaled();
        Run(3);
        Assert.Equal(1, _value);
    }

    [Fact]
    public void EndsComeInOrderWhateverTheSumsOfTheirTimesSay()
    {
        // 0.1 + 0.2 + 0.1 is slightly more than the end of the last part.
        _world.Tweens.Sequence().Wait(0.1).Wait(0.2).Append(Noted(To(1, 0.1), "tween")).Call(() => _notes.Add("call")).Wait(1);
        Run(5);
        Assert.Equal(["tween", "call"], _notes);
    }

    [Fact]
    public void SequenceRunsBackTheWayItCame()
    {
        var seen = new List<float>();
        var sequence = _world.Tweens.Sequence().Append(To(1, 0.2)).Append(Noted(To(3, 0.2), "end"));
        // The eighth step ends the second round, so the ninth tick adds nothing. "end" is noted on
        // the way out but not on the way back.
        sequence.Looped(2, LoopKind.ThereAndBack).OnStep(() => seen.Add(MathF.Round(_value, 2)));
        Run(9);
        Assert.Equal([0.5f, 1, 2, 3, 2, 1, 0.5f, 0], seen);
        Assert.Equal(["end"], _notes);
    }

    [Fact]
    public void EachRoundOfASequenceBeginsAnewWithoutWhatHasBeenKilled()
    {
        var (other, target) = (0f, new object());
        var killed = _world.Tweens.To(() => other, value => other = value, 1, 0.1, target);
        // A round takes 0.2 seconds. The next one puts the value back to 0, while the number of
        // the killed tween keeps its 1. The tick of 0.3 seconds then covers one and a half rounds,
        // in which the first part ends twice.
        _world.Tweens.Sequence().Append(Noted(To(2, 0.1), "end")).Join(killed).Wait(0.1).Looped();
        Run(1);
        Assert.Equal((2f, 1f), (_value, other));
        _world.Tweens.KillAll(target);
        Run(1);
        Assert.Equal((0f, 1f), (MathF.Round(_value, 3), other));
        _notes.Clear();
        Run(1, 0.3f);
        Assert.Equal(["end", "end"], _notes);
    }
}
