/*
 * Checks user interface elements that change over time: a panel that follows the safe area of the
 * device, a column that makes room for a rising element, and a fader that is interrupted. All
 * worlds share the setup with a device of 1000 by 500, and time passes only through explicit
 * ticks, so positions halfway can be compared with numbers.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class PanelTests : IDisposable
{
    private readonly TestDevice _device = new() { Width = 1000, Height = 500 };
    private readonly World _world;

    public PanelTests() => _world = new World(new WorldSettings { Device = _device });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void PanelKeepsOutOfCutOuts()
    {
        // The last two numbers are width and height: 100 + 850 gives the right edge 950 checked
        // below.
        _device.SafeArea = new Rect(100, 0, 850, 450);
        var panel = (UiRect)_world.Stand<Canvas>("""
            { "transform": { "type": "UiRect" }, "components": [ { "type": "Canvas" } ],
              "children": [ { "name": "Safe", "anchorMin": [0, 0], "anchorMax": [1, 1], "components": [ { "type": "SafeAreaApplicator" } ] } ] }
            """).SceneObject.Children[0].Transform;
        _world.Tick(0.1f);
        AssertCorners(100, 0, 950, 450);
        _device.SafeArea = new Rect(0, 50, 1000, 450);
        _world.Tick(0.1f);
        AssertCorners(0, 50, 1000, 500);

        void AssertCorners(float left, float bottom, float right, float top)
        {
            var (lower, upper) = (panel.Corners.LowerLeft, panel.Corners.UpperRight);
            Assert.True(Vector3.Distance(new(left, bottom, 0), lower) < 0.01f && Vector3.Distance(new(right, top, 0), upper) < 0.01f, $"{lower} {upper}");
        }
    }

    [Fact]
    public void NeighboursMakeRoomForARisingElement()
    {
        using var entered = _world.Enter();
        var column = _world.Stand<ColumnGroup>("""
            { "transform": { "type": "UiRect" }, "components": [ { "type": "Canvas" }, { "type": "ColumnGroup" } ], "children": [
              { "name": "Bar", "children": [ { "name": "Visual", "sizeDelta": [300, 100] } ],
                "components": [ { "type": "LayoutElement" }, { "type": "RisingAnimationComponent", "visualRectTransform": "#Bar/Visual", "animationDuration": 0.5 } ] },
              { "name": "Below", "sizeDelta": [300, 50] } ] }
            """).SceneObject;
        var (bar, below) = (column.Children[0], (UiRect)column.Children[1].Transform);
        var animation = bar.Get<RisingAnimationComponent>()!;
        var heard = new List<string>();
        animation.Show(() => heard.Add("shown"));
        // Taken before the first tick, as the zero point: Below moves down by as much as Bar
        // grows, so top - Top() is the room made.
        var top = Top();
        // Half of the 30 ticks that 0.5 seconds take, so half of the 100 units; the 16 ticks after
        // it go one past the end.
        _world.RunTicks(15);
        Assert.Equal(50, top - Top(), 1f);
        Assert.Empty(heard);
        _world.RunTicks(16);
        Assert.Equal(100, top - Top(), 0.01f);

        animation.Hide(() => heard.Add("never"));
        _world.RunTicks(15);
        Assert.Equal(50, top - Top(), 2f);
        // A second Hide replaces the first one halfway, whose callback must then not be heard.
        animation.Hide(() => heard.Add("hidden"));
        _world.RunTicks(31);
        Assert.Equal(0, top - Top(), 0.01f);
        bar.Active = false;
        // Shown while inactive, the element calls nobody back, but stands at its full height as
        // soon as it is active again.
        animation.Show(() => heard.Add("never"));
        _world.RunTicks(40);
        Assert.Equal(["shown", "hidden"], heard);
        bar.Active = true;
        Assert.Equal(100, top - Top(), 0.01f);
        animation.Hide();
        _world.RunTicks(5);
        // Switching off in the middle of hiding leads straight to the hidden end, not to a
        // position in between.
        bar.Active = false;
        bar.Active = true;
        Assert.Equal(0, top - Top(), 0.01f);

        float Top() => below.LocalPosition.Y;
    }

    [Fact]
    public void NewFadeEndsTheRunningOneFirst()
    {
        using var entered = _world.Enter();
        var group = new SceneObject(_world, "group").Add<CanvasGroup>();
        var heard = new List<(string, float)>();
        var fader = new Fader<CanvasGroup>(group, (target, alpha, duration) => target.FadeTo(alpha, duration), new FadeSettings(-1, 1, 0.8f, 0.5f));
        fader.Fade(() => heard.Add(("faded", group.Alpha)));
        _world.RunTicks(30);
        Assert.InRange(group.Alpha, 0.01f, 0.99f);
        // No tick follows before the next check: the interrupted fade must jump to alpha 0 and
        // call back within this call, before the new one begins.
        fader.SetFaded(false, () => heard.Add(("unfaded", group.Alpha)));
        Assert.Equal([("faded", 0)], heard);
        _world.RunTicks(31);
        Assert.Equal([("faded", 0), ("unfaded", 0.8f)], heard);
    }
}
