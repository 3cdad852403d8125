/*
 * Replays window events through Raylib and lets the feeds read them as if a player had made them.
 * It follows the wheel as far as a scrolled list, and the sticks as far as the world's input, to
 * pin down the sign of the vertical axis.
 */
using Raylib_cs;

namespace Engine.Desktop.Tests;

public class InputFeedTests
{
    /// <summary>The library's numbers for its window events. It can replay them without a window, too.</summary>
    private const uint WheelTurned = 8, GamepadFound = 9, StickMoved = 13;

    [Fact]
    public void AwayFromThePlayerIsUpOnTheWheelAndOnBothSticks()
    {
        using var world = new World();
        var screen = new SceneObject(world, "screen", null, new UiRect());
        screen.Add<PointerCatcher>();
        screen.Add<Canvas>();
        var list = ((UiRect)screen.Transform).AddScrollView();
        // Far taller than the view, so one notch moves the list only a little and can't reach its
        // end.
        list.Content.SizeDelta = new Vector2(0, 9000);
        list.Position = new Vector2(0, 0.5f);
        Play(WheelTurned, 0, 1);
        new MouseFeed(world, new Uncounted()).Read(isHeard: true);
        // Without a window the mouse lies on the upper edge, just outside.
        ((TestDevice)world.Device).Height++;
        world.Tick(0.1f);
        // From the middle at 0.5 the list must have moved up, but not all the way.
        Assert.InRange(list.Position.Y, 0.501f, 0.9f);

        Play(GamepadFound);
        // The device reports a stick pushed away from the player as negative, while the world's
        // input expects positive Y.
        Play(StickMoved, 0, (int)GamepadAxis.LeftY, short.MinValue);
        Play(StickMoved, 0, (int)GamepadAxis.RightY, short.MinValue);
        new GamepadFeed(world.Input).Read(isHeard: true);
        Assert.Equal((Vector2.UnitY, Vector2.UnitY), (world.Input.Read("<Gamepad>/leftStick"), world.Input.Read("<Gamepad>/rightStick")));
    }

    private static unsafe void Play(uint type, params ReadOnlySpan<int> values)
    {
        var played = new AutomationEvent { Type = type };
        // An event has room for four numbers; those not given stay zero, and more than four would
        // throw.
        values.CopyTo(new Span<int>(played.Params, 4));
        Raylib.PlayAutomationEvent(played);
    }

    /// <summary>
    /// Reports no presses, so that only the wheel has an effect.
    /// </summary>
    private sealed class Uncounted : MousePresses
    {
        public override int Count(int button) => 0;
    }
}
