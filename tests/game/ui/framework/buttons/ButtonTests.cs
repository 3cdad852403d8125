/*
 * Checks the small effects on buttons: the press scale, the pulse, the gleam and the layout for
 * the disabled state. Load builds a 200 by 80 object from component JSON and returns the component
 * under test. The tests then tick the world and read transforms, so the expected numbers come from
 * that size and from 60 ticks to the second.
 */
namespace Vortane.Core.UI.Tests;

public sealed class ButtonTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void ButtonGivesWayUnderTheFingerWhileItCanBePressed()
    {
        var scaler = Load<ButtonScaler>("""{ "type": "Image" }, { "type": "Button" }, { "type": "ButtonScaler" }""");
        // A quick finger may press before the first frame.
        Press(scaler, isDown: true);
        Press(scaler, isDown: false);
        Assert.Equal(1, ScaleAfter(0.2f), 3);
        Press(scaler, isDown: true);
        Assert.Equal(0.95f, ScaleAfter(0.2f), 3);
        // The button is switched off while the finger is still down. The release must bring it
        // back to full size all the same, and only the next press is ignored.
        scaler.Get<Button>()!.Interactable = false;
        Press(scaler, isDown: false);
        Assert.Equal(1, ScaleAfter(0.2f), 3);
        Press(scaler, isDown: true);
        Assert.Equal(1, ScaleAfter(0.2f), 3);

        float ScaleAfter(float seconds)
        {
            // The buttons of a pause menu must work, too.
            _world.Clock.Scale = 0;
            // 0.2 seconds become 12 ticks, which still count for the scaler although the game's
            // clock stands still.
            _world.RunTicks((int)(seconds * 60));
            return scaler.Transform.LocalScale.X;
        }
    }

    [Fact]
    public void PulseNeverDrifts()
    {
        var pulse = Load<PulsationEffect>("""{ "type": "PulsationEffect", "scale": [2, 2, 2], "time": 0.5 }""");
        var largest = 0f;
        // 90 ticks are 1.5 seconds, three times the effect's time of 0.5, so a peak is surely
        // among them. One decimal is enough below, as a tick may miss the exact top.
        for (var i = 0; i < 90; i++)
        {
            _world.RunTicks(1);
            largest = Math.Max(largest, pulse.Transform.LocalScale.X);
        }

        Assert.Equal(2, largest, 1);
        for (var i = 0; i < 3; i++)
        {
            // 7 ticks stop the pulse somewhere on its way. If switching off left a remainder, the
            // next round would start from a wrong scale and the error would grow.
            _world.RunTicks(7);
            pulse.SwitchedOn = false;
            Assert.Equal(Vector3.One, pulse.Transform.LocalScale);
            pulse.SwitchedOn = true;
        }
    }

    [Fact]
    public void GleamCrossesTheWholeButtonAndStartsAnewWhenAsked()
    {
        var effect = Load<UIButtonStrokeEffect>(
            """{ "type": "UIButtonStrokeEffect", "object": "#Gleam:UiRect" }""",
            """{ "name": "Gleam", "sizeDelta": [40, 0] }""");
        var gleam = (UiRect)effect.Transform.Child(0);
        effect.Run();
        _world.RunTicks(30);
        // The way is 200 for the button plus 40 for the gleam, 240 in all; after half a second it
        // is near 120.
        Assert.InRange(gleam.AnchoredPosition.X, 110, 130);
        effect.Run();
        Assert.Equal(0, gleam.AnchoredPosition.X);
        // 70 ticks are more than the full second counted from the second start, so the gleam rests
        // at its end.
        _world.RunTicks(70);
        Assert.Equal(240, gleam.AnchoredPosition.X, 2);
    }

    [Fact]
    public void DisabledButtonShowsItsOtherLookAndPassesNoClickOn()
    {
        var button = Load<UIButton>(
            """{ "type": "Button" }, { "type": "UIButton", "enabledLayout": "#On", "disabledLayout": "#Off" }""",
            """{ "name": "On" }, { "name": "Off" }""");
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        // This click counts and the one after switching off does not, which leaves 1.
        button.Get<Button>()!.Click();
        button.IsInteractable = false;
        button.Get<Button>()!.Click();
        Assert.Equal((1, false, true), (clicks, button.Transform.Child(0).SceneObject.Active, button.Transform.Child(1).SceneObject.Active));
    }

    /// <summary>
    /// Calls the handlers directly, so neither a hit test nor a pointer is involved; the scaler has
    /// to cope with a null event.
    /// </summary>
    private static void Press(ButtonScaler scaler, bool isDown)
    {
        if (isDown)
            ((IPointerDown)scaler).PointerDown(null);
        else
            ((IPointerUp)scaler).PointerUp(null);
    }

    /// <summary>
    /// With two dollar signs only double braces are filled in, and the single ones stay as JSON.
    /// </summary>
    private T Load<T>(string components, string children = "") where T : SceneComponent => _world.Stand<T>($$"""
        { "sizeDelta": [200, 80], "components": [ {{components}} ], "children": [ {{children}} ] }
        """);
}
