/*
 * Plays single and composite animations in a bare world and checks both their events and what they
 * leave behind on the object. Stand loads a component and notes its three events; TakeNotes
 * returns and clears the notes, so each check covers only what happened since the last one. Ticks
 * run at 60 to the second and decide which animation is over.
 */
namespace Vortane.Tests;

public sealed class AnimationTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _world.Dispose();

    private T Stand<T>(string json) where T : AnimationComponent
    {
        var animation = _world.Stand<T>(json);
        animation.Played.Add(() => _notes.Add("played"));
        animation.Stopped.Add(() => _notes.Add("stopped"));
        animation.Finished.Add(() => _notes.Add("finished"));
        return animation;
    }

    private string TakeNotes()
    {
        var heard = string.Join(" ", _notes);
        _notes.Clear();
        return heard;
    }

    [Fact]
    public void FadeGoesBackWhenItIsStopped()
    {
        var fade = Stand<FadeAnimation>("""{ "sizeDelta": [10, 10], "components": [{ "type": "CanvasGroup" }, { "type": "FadeAnimation", "secondsDuration": 0.5, "secondsDelay": 0.2 }] }""");
        fade.Play();
        // Delay and duration make 0.7 seconds or 42 ticks, so the fade is over. Play stops what
        // went before, hence the leading "stopped".
        _world.RunTicks(60);
        Assert.Equal(("stopped played finished", 0f), (TakeNotes(), fade.Get<CanvasGroup>()!.Alpha));
        fade.Stop();
        Assert.Equal(("stopped", 1f), (TakeNotes(), fade.Get<CanvasGroup>()!.Alpha));
        fade.Disable();
        // Throws away whatever disabling has raised, so that the next check hears only Play, which
        // must do nothing now.
        TakeNotes();
        fade.Play();
        Assert.Equal("", TakeNotes());
    }

    [Fact]
    public void MoveReturnsToItsStartUnlessItHasJumped()
    {
        var move = Stand<LocalMoveAnimation>("""{ "sizeDelta": [10, 10], "components": [{ "type": "LocalMoveAnimation", "secondsDuration": 1, "offset": [0, 40, 0] }] }""");
        var start = move.Transform.LocalPosition;
        move.Play();
        _world.RunTicks(30);
        // Halfway through an offset of 40; the wide range leaves the easing open and only rules
        // out both ends.
        Assert.InRange(move.Transform.LocalPosition.Y - start.Y, 5, 39);
        move.Stop();
        Assert.Equal(start, move.Transform.LocalPosition);
        // Each jump adds the offset for good: 40 + 40 = 80 remain after Stop, unlike the played
        // move above.
        move.PlayDiscrete();
        move.PlayDiscrete();
        move.Stop();
        Assert.Equal(start + new Vector3(0, 80, 0), move.Transform.LocalPosition);
    }

    [Fact]
    public void SeveralAreOverWhenTheLastOneIs()
    {
        var all = Stand<CompositeAnimation>("""
            { "sizeDelta": [10, 10], "components": [
              { "type": "CompositeAnimation", "animations": ["#:FadeAnimation", "#:LocalMoveAnimation"] },
              { "type": "CanvasGroup" }, { "type": "FadeAnimation", "secondsDuration": 0.2 }, { "type": "LocalMoveAnimation", "secondsDuration": 0.6, "offset": [9, 0, 0] } ] }
            """);
        // At tick 20 the fade (12 ticks) is over but the move (36) is not; at 40 both are. The
        // second round shows that the count of finished parts starts afresh.
        for (var round = 0; round < 2; round++)
        {
            all.Play();
            _world.RunTicks(20);
            Assert.Equal("stopped played", TakeNotes());
            _world.RunTicks(20);
            Assert.Equal("finished", TakeNotes());
        }

        // An animation that is switched off meanwhile counts as finished.
        all.Play();
        // Only the fade is left to wait for, so the end comes within 20 ticks instead of after 36.
        all.Get<LocalMoveAnimation>()!.Disable();
        _world.RunTicks(20);
        Assert.Equal("stopped played finished", TakeNotes());
    }
}
