using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Passes the input of keyboard, mouse and gamepad to a world.</summary>
internal sealed class InputFeed(World world)
{
    private readonly KeyboardFeed _keyboard = new(world.Input);
    private readonly MouseFeed _mouse = new(world);
    private readonly GamepadFeed _gamepad = new(world.Input);
    private bool _hasFocus = true;

    /// <summary>Reads all input since the last call. The more often it is called, the fewer short presses are missed.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        // Asked at once, because the library forgets it at the next call.
        if (Raylib.WindowShouldClose())
            world.Quit();
        var hadFocus = _hasFocus;
        _hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !_hasFocus)
            world.Input.ReleaseAll();
        _keyboard.Read();
        _mouse.Read(_hasFocus);
        // Unlike keys the gamepad is heard whichever window is in front: without this it would play on behind another one.
        _gamepad.Read(_hasFocus);
    }

    /// <summary>Hides the cursor while the mouse turns the view, and puts it back where it was.</summary>
    public void FollowCapture() => _mouse.Capture(world.Input.MouseTurnsView && _hasFocus);

    /// <summary>Whether the key that switches between a window and the whole screen was pressed.</summary>
    public bool TakeWindowKey() => _keyboard.TakeWindowKey();
}
