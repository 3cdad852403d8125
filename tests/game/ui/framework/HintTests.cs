/*
 * Calls the toast, hint and tooltip services of a game standing in the menu and reads back what is
 * visible in its scenes. Time passes only through ticks, 60 to the second, so durations are
 * checked by counting them. Run makes a call inside the game, and Shown collects the text of the
 * visible components of one kind.
 */
namespace Vortane.Tests;

/// <summary>What the permanent canvas shows over every screen, with the game's own templates.</summary>
public sealed class HintTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    private T Resolve<T>() where T : class => _game.World.Container.Resolve<T>();

    /// <summary>
    /// Takes the first text below each component and fails on a component without one. Objects
    /// resting in a pool are inactive and are left out.
    /// </summary>
    private List<string> Shown<T>() where T : SceneComponent => [.. _game.World.Scenes.All<T>().Select(thing => thing.GetBelow<Text>()!.Content)];

    [Fact]
    public void ToastsComeAndGoBackToTheirPool()
    {
        _game.Run(() => Resolve<IToastService>().Show("first"));
        // The toasts start 60 ticks apart. At tick 160 the first has gone and the second, 100
        // ticks old, is still there; at 260 both have gone.
        _game.RunTicks(60);
        _game.Run(() => Resolve<IToastService>().Show("Poster/Soon", ("time", "3")));
        Assert.Equal(["first", "Poster in 3 s"], Shown<UIToastMessage>());
        _game.RunTicks(100);
        Assert.Equal(["Poster in 3 s"], Shown<UIToastMessage>());
        _game.RunTicks(100);
        Assert.Empty(Shown<UIToastMessage>());
        _game.Run(() => Resolve<IToastService>().Show("again"));
        Assert.Equal(["again"], Shown<UIToastMessage>());
        // Three toasts were shown but never more than two at once. Counting the inactive ones too,
        // a third object would mean that the pool was not used.
        Assert.True(_game.World.Scenes.All<UIToastMessage>(inactive: true).Count <= 2);
    }

    [Fact]
    public void ASecondHintBeginsAnewAndOnlyItsCallerHears()
    {
        var heard = new List<string>();
        _game.Run(() => Resolve<IInterstitialHintService>().ShowHint(5, () => heard.Add("first")));
        // 150 ticks are 2.5 of the 5 seconds; the 2.5 that remain are shown rounded up, as 3.
        _game.RunTicks(150);
        Assert.Equal(["Poster in 3 s"], Shown<UIInterstitialHint>());
        _game.Run(() => Resolve<IInterstitialHintService>().ShowHint(2, () => heard.Add("second")));
        // 1.5 of the second hint's 2 seconds have passed, so neither caller may have been told
        // yet.
        _game.RunTicks(90);
        Assert.Empty(heard);
        // This goes beyond the end of both hints, at ticks 270 and 300. The first caller's silence
        // therefore means that its hint was dropped and not just late.
        _game.RunTicks(200);
        Assert.Equal(["second"], heard);
        Assert.Empty(Shown<UIInterstitialHint>());
    }

    /// <summary>An advertisement would otherwise stay on the screen, and none may be shown in a battle.</summary>
    [Fact]
    public void AHintStaysInTheMenu()
    {
        var isHeard = false;
        _game.Run(() => Resolve<IInterstitialHintService>().ShowHint(5, () => isHeard = true));
        _game.Host();
        _game.RunUntil(() => _game.IsPlaying);
        _game.RunTicks(30);
        Assert.Empty(Shown<UIInterstitialHint>());
        // 400 ticks are more than 6 seconds, longer than the whole hint, so a countdown still
        // running unseen would call back by now.
        _game.RunTicks(400);
        Assert.False(isHeard);
    }

    /// <summary>
    /// The last two numbers give the side of the target on which the tooltip's centre lies: -1 is
    /// left or below, 1 is right or above, 0 is level with it.
    /// </summary>
    [Theory]
    [InlineData("below its target", 0, 0, 0.5f, 0, 0, -1)]
    [InlineData("above it where the screen ends below", 0, -480, 0.5f, 0, 0, 1)]
    [InlineData("moved along where it would leave the screen at the side", 900, 0, 0.5f, 0, -1, -1)]
    [InlineData("on the other side where there is room", 900, 0, 1, 0.5f, -1, 0)]
    public void TooltipsStayOnTheScreen(string why, float x, float y, float pivotX, float pivotY, int toTheRight, int above)
    {
        _game.Run(() =>
        {
            var canvas = ((UITooltipService)Resolve<ITooltipService>()).SceneObject;
            var target = (UiRect)new SceneObject(_game.World, "target", canvas, new UiRect()).Transform;
            (target.SizeDelta, target.AnchoredPosition) = (new Vector2(100, 60), new Vector2(x, y));
            Resolve<ITooltipService>().Show(new Words("Kettle", "Takes a while to cool down."), new Target(target, new Vector2(pivotX, pivotY)));
            var frame = _game.World.Scenes.All<UITooltipPanel>()[0].SceneObject.Find("Frame")!.Transform;
            var (from, to) = (((UiRect)frame).Corners.LowerLeft, ((UiRect)frame).Corners.UpperRight);
            // Adding half of the target's 100 by 60 to its lower left corner gives its centre, so
            // this leads from centre to centre. Less than 1 either way counts as level, which
            // absorbs rounding.
            var way = (from + to) / 2 - target.Corners.LowerLeft - new Vector3(50, 30, 0);
            Assert.True((toTheRight, above) == (MathF.Abs(way.X) < 1 ? 0 : MathF.Sign(way.X), MathF.Abs(way.Y) < 1 ? 0 : MathF.Sign(way.Y)), $"{why}: {way}");
            Assert.True(from is { X: >= 0, Y: >= 0 } && to is { X: <= 1920, Y: <= 1080 }, $"{why}: {from} to {to}");
        });
        // A tap in the far corner, away from the tooltip, must close it.
        _game.World.Pointers.Tap(new Vector2(5, 5));
        _game.RunTicks(2);
        Assert.Empty(_game.World.Scenes.All<UITooltipPanel>());
    }

    private sealed record Words(string Title, string Description) : ITooltipData;

    private sealed record Target(UiRect TargetRect, Vector2 TargetPivot) : ITooltipTarget
    {
        /// <summary>
        /// No side is asked for, so the place follows from the pivot and the room on the screen.
        /// </summary>
        public TooltipSideType Side => TooltipSideType.None;
        public float FramePivot => 0.5f;
    }
}
