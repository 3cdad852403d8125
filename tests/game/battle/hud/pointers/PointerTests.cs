/*
 * Checks where UIPointerViewport puts pointers to targets on the screen, beyond its edges, behind
 * a panel or behind the camera, and how the pointers move and fade. Most tests enter a small
 * world, stand up a camera and a viewport, add a pointer with a fixed place or a moving transform,
 * and run ticks. Exact positions are read from the recording Pointer at the end, and movement from
 * the pointers of the game's content. The walking hero is tested in a whole battle instead,
 * because the steps come from there.
 */
namespace Vortane.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>The screen is 1920 pixels wide and 1080 high, a metre 108 pixels; a panel covers 400 × 300 in the upper right corner.</summary>
    [Theory]
    [InlineData("what is on the screen", 2, 1, 1176, 648, 0, true)]
    [InlineData("far to the right", 20, 0, 1920, 540, 90, false)]
    [InlineData("far up and to the left", -20, 20, 0, 1080, -119.36f, false)]
    [InlineData("behind the panel: beside it, on the way there", 8, 4, 1520, 820, 116.57f, false)]
    [InlineData("behind the panel and far out", 30, 8, 1520, 855, 119.36f, false)]
    public void PointersComeAsNearAsTheyCan(string target, float x, float y, float right, float up, float turn, bool isInside)
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        // The panel spans x from 1520 to 1920 and y from 780 to 1080. A target at (2, 1) lies at
        // 960 + 216 and 540 + 108, that is (1176, 648). One at (8, 4) would lie at (1824, 972),
        // behind the panel, so the pointer stops where the line from the centre meets the panel's
        // left side: 560 to the right and 280 up, at (1520, 820).
        var viewport = StandViewport();
        var pointer = new Pointer();
        viewport.AddPointer(pointer, new Vector3(x, y, 10));
        _world.RunTicks(1);
        Assert.True(Vector2.Distance(new(right, up), pointer.Position) < 0.5f, $"{target}: {pointer.Position}");
        // The turn follows the direction from the centre to the pointer's place, with 0 for
        // straight down and 90 for right. For (1520, 820) it is 90 + atan(280 / 560) = 116.57.
        // Angles.Difference makes it signed, so the left side gives -119.36 and not 240.64.
        Assert.Equal((isInside, turn), (pointer.IsInside, MathF.Round(Angles.Difference(0, Angles.ToEuler(pointer.Rotation).Z), 2)));
        // A pointer can be added only once, even with another target.
        Assert.Throws<ArgumentException>(() => viewport.AddPointer(pointer, Vector3.Zero));
    }

    /// <summary>The camera looks down on the hero, so objects far behind the hero are also behind the camera.</summary>
    [Theory]
    [InlineData(1, 1095)]
    [InlineData(-1, 825)]
    [InlineData(20, 1920)]
    public void WhatIsBehindTheCameraIsOnItsOwnSide(float x, float right)
    {
        using var entered = _world.Enter();
        // At 90 degrees, half the screen's height, 540 pixels, covers 4 metres at a distance of 4,
        // so a metre is 135 pixels. One metre to the right gives 960 + 135 = 1095. Dividing by the
        // negative depth would mirror it to 825. The 8 metres down go past the lower edge, which
        // leaves a height of 0.
        StandCamera().FieldOfView = 90;
        var pointer = new Pointer();
        StandViewport().AddPointer(pointer, new Vector3(x, -8, -4));
        _world.RunTicks(1);
        Assert.True(Vector2.Distance(new(right, 0), pointer.Position) < 0.5f, $"{pointer.Position}");
    }

    /// <summary>The target comes out from behind the panel and is on the screen then, where it needs no pointer.</summary>
    [Fact]
    public void PointersFadeOutWithoutAJump()
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointerBase>("battle/hud/pointers/spawner"));
        var target = new SceneObject(_world, "target").Transform;
        StandViewport(frame: 60).AddPointer(pointer, target);
        // body is what moves on the screen, while look carries the fading.
        var (body, look, before, jump) = (pointer.SceneObject.Find("Body")!.Transform, pointer.Get<CanvasGroup>()!, Vector3.Zero, 0f);
        for (var tick = 0; tick < 60; tick++)
        {
            // The target sinks by 3.24 pixels a tick and passes the panel's lower edge, y = 780,
            // at about tick 26. The rest of the loop leaves time for fading.
            target.Position = new(6, 3 - tick * 0.03f, 10);
            _world.RunTicks(1);
            // The first tick has no earlier place to compare with, and movement that nobody can
            // see doesn't count.
            if (tick > 0 && look.Alpha > 0)
                jump = Math.Max(jump, Vector3.Distance(before, body.Position));
            before = body.Position;
        }

        Assert.Equal(0, look.Alpha);
        // The lower limit proves that the pointer moved at all while visible; the upper one rules
        // out a leap.
        Assert.InRange(jump, 1, 20);
    }

    [Fact]
    public void PointersGlideBackWhenAPanelDisappears()
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointerBase>("battle/hud/pointers/spawner"));
        var viewport = StandViewport();
        viewport.AddPointer(pointer, new Vector3(30, 8, 10));
        _world.RunTicks(30);
        var body = pointer.SceneObject.Find("Body")!.Transform;
        // With the panel there, the pointer rests at about (1520, 855). Without it, its place is
        // the corner (1920, 1080), about 459 pixels away.
        var place = body.Position;
        viewport.SceneObject.Parent!.Find("Panel")!.Active = false;
        _world.RunTicks(1);
        // The first tick may cover only part of those 459 pixels, but it has to begin the movement
        // at once.
        Assert.InRange(Vector3.Distance(place, body.Position), 10, 150);
        _world.RunTicks(60);
        Assert.True(Vector3.Distance(new(1920, 1080, 0), body.Position) < 1, $"{body.Position}");
    }

    [Fact]
    public void APointerToWhoNoLongerNeedsHelpFadesOutWhereItIs()
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointer>("battle/hud/pointers/ally"));
        pointer.OnGet();
        pointer.Data = new UIPointerData { VisibleInsideViewport = true };
        StandViewport().AddPointer(pointer, new Vector3(2, 1, 10));
        _world.RunTicks(30);
        var (frame, look) = (pointer.SceneObject.Find("Body/Frame")!.Transform, pointer.Get<CanvasGroup>()!);
        var place = frame.Position;
        pointer.Data = new UIPointerData { VisibleInsideViewport = false };
        // After 5 ticks the fading must be under way but not finished, otherwise the unchanged
        // position below would say nothing about a visible pointer.
        _world.RunTicks(5);
        Assert.InRange(look.Alpha, 0.1f, 0.9f);
        Assert.Equal(place, frame.Position);
    }

    /// <summary>Above a friend, the frame is over the tip; at the edge of the screen, it is on the side of the centre.</summary>
    [Theory]
    [InlineData("over the upper edge", 0, 4, 0, 1)]
    [InlineData("back over the upper edge", 0, 6, 0, -1)]
    [InlineData("over the upper edge, straight above the centre just then", -1.08f, 4, 1, 1)]
    [InlineData("over the left edge", -8, 1, -1, 0)]
    [InlineData("behind the panel", 4, 3.5f, 1, 0)]
    public void APointerToAFriendInNeedTurnsGraduallyAtTheEdge(string way, float x, float y, int right, int up)
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointer>("battle/hud/pointers/ally"));
        pointer.OnGet();
        pointer.Data = new UIPointerData { VisibleInsideViewport = true };
        var target = new SceneObject(_world, "target").Transform;
        target.Position = new(x, y, 10);
        StandViewport(frame: 60).AddPointer(pointer, target);
        // Lets the pointer appear and settle first, so that its arrival isn't taken for a sudden
        // turn.
        _world.RunTicks(30);
        var (frame, most) = (pointer.SceneObject.Find("Body/Frame")!.Transform, 0f);
        // before is renewed after each round, so every comparison spans exactly one tick.
        for (var (tick, before) = (0, frame.Position); tick < 60; tick++, before = frame.Position)
        {
            // A tick moves the target 4.32 pixels, and 60 ticks move it 2.4 metres. Starting at a
            // height of 4, it crosses the upper edge, at 5, after 25 ticks. The case from -1.08 is
            // straight above the centre after 27.
            target.Position += new Vector3(right, up, 0) * 0.04f;
            _world.RunTicks(1);
            most = Math.Max(most, Vector3.Distance(before, frame.Position));
        }

        // The largest step must exceed the target's own 4.32 pixels, because the frame changes
        // sides as well, but a flip within one tick would go beyond 60.
        Assert.True(most is > 10 and < 60, $"{way}: {most}");
    }

    [Theory]
    [InlineData("on the screen: nobody needs it", 5, 0)]
    [InlineData("beside it", 20, 1)]
    public void APointerIsOnlySeenIfItsNewTargetIsNot(string where, float x, float alpha)
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointerBase>("battle/hud/pointers/spawner"));
        pointer.OnGet();
        StandViewport().AddPointer(pointer, new Vector3(x, 0, 10));
        // Keeps the highest alpha of the 30 ticks, so a pointer that flashes up and goes out again
        // is noticed too.
        var most = 0f;
        for (var tick = 0; tick < 30; tick++)
        {
            _world.RunTicks(1);
            most = Math.Max(most, pointer.Get<CanvasGroup>()!.Alpha);
        }

        Assert.True(Math.Abs(alpha - most) < 0.2f, $"{where}: {most}");
    }

    /// <summary>The interface is hidden while the player's own hero is down.</summary>
    [Fact]
    public void NoPointerFlashesUpOverWhoCameNearWhileTheInterfaceWasHidden()
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointer>("battle/hud/pointers/ally"));
        pointer.OnGet();
        var target = new SceneObject(_world, "target").Transform;
        target.Position = new(20, 0, 10);
        var viewport = StandViewport();
        viewport.AddPointer(pointer, target);
        _world.RunTicks(30);
        // The pointer must be fully visible before the interface is hidden; this is the state that
        // could wrongly survive.
        Assert.Equal(1, pointer.Get<CanvasGroup>()!.Alpha);
        viewport.SceneObject.Active = false;
        _world.RunTicks(30);
        (target.Position, viewport.SceneObject.Active) = (new(1, 0, 10), true);
        // The target has come to x = 1, on the screen, before the interface returns. Alpha is
        // checked in each tick, because even a quick fade from the old value would be a flash.
        for (var tick = 0; tick < 30; tick++)
        {
            _world.RunTicks(1);
            Assert.Equal(0, pointer.Get<CanvasGroup>()!.Alpha);
        }

        // Out of sight again, the target gets its pointer back, so the pointer was only hidden and
        // not lost.
        target.Position = new(20, 0, 10);
        _world.RunTicks(30);
        Assert.Equal(1, pointer.Get<CanvasGroup>()!.Alpha);
    }

    /// <summary>The hero itself moves in steps, which are longer than a frame.</summary>
    [Fact]
    public void APointerToAWalkingHeroDoesNotTremble()
    {
        using var battle = new TestBattle(content: IdleMission.Content);
        var friend = battle.Spawn("imke", new(-6, 0, 14), BattleUnitType.Player);
        battle.Server.Run(() => friend.UnitNetworkInput.Move = Vector2.UnitX);
        battle.Run(1);
        var body = battle.Server.World.Scenes.All<UIPointer>().Single(pointer => pointer.Type == UIPointerType.Ally).SceneObject.Find("Body")!.Transform;
        for (var (tick, before) = (0, body.Position); tick < 30; tick++, before = body.Position)
        {
            battle.Net.Tick();
            // A frame in which the pointer stands still falls below 1, and one in which it catches
            // up on a whole step goes above 4. Both would be seen as trembling.
            Assert.InRange(Vector3.Distance(before, body.Position), 1, 4);
        }
    }

    /// <summary>From there, no way leads to the edge.</summary>
    [Fact]
    public void ATargetExactlyInTheMiddleHasAPointerLater()
    {
        using var entered = _world.Enter();
        StandCamera().OrthographicSize = 5;
        var pointer = _world.Copy(GameContent.All.LoadNow<UIPointerBase>("battle/hud/pointers/spawner"));
        var target = new SceneObject(_world, "target").Transform;
        StandViewport(frame: 60).AddPointer(pointer, target);
        // At x = 0 there is no direction from the centre to follow. One tick later, at 20, the
        // pointer must stand exactly at the right edge, so the first tick may leave neither an
        // invalid position nor a place to glide from.
        foreach (var x in new[] { 0, 20 })
        {
            target.Position = new(x, 0, 10);
            _world.RunTicks(1);
        }

        Assert.Equal(new(1920, 540, 0), pointer.SceneObject.Find("Body")!.Transform.Position);
    }

    /// <summary>
    /// The camera stays at the origin and looks along z, so targets at z = 10 are in front of it.
    /// </summary>
    private Camera StandCamera() => new SceneObject(_world, "camera") { Tag = Camera.MainTag }.Add<Camera>();

    /// <param name="frame">The radius of a pointer's frame, and its distance from the tip.</param>
    private UIPointerViewport StandViewport(int frame = 0) => _world.Stand<Canvas>($$"""
        { "transform": { "type": "UiRect" }, "components": [{ "type": "Canvas" }], "children": [
          { "name": "Panel", "place": "top right", "width": 400, "height": 300 },
          { "name": "Pointers", "place": "fill", "components": [{ "type": "CameraProvider" }, { "type": "UIPointerViewport", "panels": ["#Panel"], "frameRadius": {{frame}}, "frameDistance": {{frame}} }] }] }
        """).SceneObject.GetAllBelow<UIPointerViewport>().Single();

    /// <summary>
    /// Keeps the last values it was given, without gliding or fading, so a test sees the viewport's
    /// own result.
    /// </summary>
    private sealed class Pointer : IUIPointer
    {
        public Vector2 Position { get; private set; }
        public Quaternion Rotation { get; private set; }
        public bool IsInside { get; private set; }

        public void SetParent(Transform? parent) { }

        public void SetPositionAndRotation(Vector2 position, Quaternion rotation) => (Position, Rotation) = (position, rotation);

        public void SetInsideViewport(bool isInsideViewport) => IsInside = isInsideViewport;
    }
}
