using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Reports the input of the mouse. It acts as a finger on the interface, except while it turns the view. The library
/// reports a finger on a touch screen as the mouse.
/// </summary>
/// <param name="presses">Counts the presses of buttons. By default this is the system.</param>
internal sealed class MouseFeed(World world, MousePresses? presses = null)
{
    /// <summary>The distance that a notch of the wheel scrolls, in units of the interface.</summary>
    private const float Notch = 110;

    private static readonly (MouseButton Button, string Path)[] Buttons =
    [
        (MouseButton.Left, "<Mouse>/leftButton"),
        (MouseButton.Right, "<Mouse>/rightButton"),
        (MouseButton.Middle, "<Mouse>/middleButton"),
    ];

    private readonly bool[] _held = new bool[Buttons.Length];
    private MousePresses? _presses = presses;

    /// <summary>
    /// The number of reported presses of each button, and the number that the system had counted at the last check.
    /// </summary>
    private readonly int[] _reported = new int[Buttons.Length], _counted = new int[Buttons.Length];

    private Vector2 _position, _cursorBeforeCapture;
    private float _turned;
    private bool _isFingerDown, _isCaptured, _hasJumped;

    /// <param name="isHeard">Whether the window is in front.</param>
    public void Read(bool isHeard)
    {
        ReadButtons();
        ReadShortClicks(isHeard && Raylib.IsCursorOnScreen());
        var wheel = ReadWheel();
        if (_isCaptured)
            ReadWay();
        else
            ReadFinger(wheel);
    }

    /// <summary>Hides the cursor, or shows it again where it was.</summary>
    public void Capture(bool isWanted)
    {
        if (isWanted == _isCaptured)
            return;
        _isCaptured = isWanted;
        if (isWanted)
        {
            LiftFinger();
            _cursorBeforeCapture = Raylib.GetMousePosition();
            Raylib.DisableCursor();
            _hasJumped = true;
        }
        else
        {
            Raylib.EnableCursor();
            Cursor.Put(_cursorBeforeCapture);
        }
    }

    private void ReadButtons()
    {
        for (var i = 0; i < Buttons.Length; i++)
        {
            bool isDown = Raylib.IsMouseButtonDown(Buttons[i].Button);
            if (isDown == _held[i])
                continue;
            _held[i] = isDown;
            _reported[i] += isDown ? 1 : 0;
            world.Input.Write(Buttons[i].Path, isDown);
        }
    }

    /// <summary>Reports presses that ended before the library was asked again.</summary>
    private void ReadShortClicks(bool isHeard)
    {
        _presses ??= MousePresses.Open();
        for (var i = 0; i < Buttons.Length; i++)
        {
            // Presses that were counted before the last call have been seen by the library by now, or never will be.
            var missed = _counted[i] - _reported[i];
            _counted[i] = _presses.Count(i);
            if (missed <= 0)
                continue;
            _reported[i] += missed;
            if (!isHeard || _held[i])
                continue;
            for (; missed > 0; missed--)
                Click(i);
        }
    }

    private void Click(int button)
    {
        world.Input.Write(Buttons[button].Path, true);
        world.Input.Write(Buttons[button].Path, false);
        if (button == MousePresses.Left && !_isCaptured)
            world.Pointers.Tap(FindPosition());
    }

    private void ReadWay()
    {
        // The jump to the middle of the window is no movement.
        var way = _hasJumped ? Vector2.Zero : Raylib.GetMouseDelta();
        _hasJumped = false;
        if (way != Vector2.Zero)
            world.Input.Write("<Mouse>/delta", new Vector2(way.X, -way.Y));
    }

    /// <summary>In notches. Of several turns since the last call the library keeps the last one only.</summary>
    private Vector2 ReadWheel()
    {
        var wheel = Raylib.GetMouseWheelMoveV();
        if (_presses!.Turned is not { } turned)
            return wheel;
        wheel.Y = Raylib.IsCursorOnScreen() ? turned - _turned : 0;
        _turned = turned;
        return wheel;
    }

    private void ReadFinger(Vector2 wheel)
    {
        var position = FindPosition();
        if (_held[0] && !_isFingerDown)
            world.Pointers.Down(0, position);
        else if (!_held[0] && _isFingerDown)
            world.Pointers.Up(0, position);
        else if (position != _position)
            world.Pointers.Move(0, position);
        _isFingerDown = _held[0];
        _position = position;
        if (wheel == Vector2.Zero)
            return;
        world.Input.Write("<Mouse>/scroll", wheel);
        world.Pointers.Scroll(position, new Vector2(wheel.X, -wheel.Y) * Notch * world.Canvases.Scale);
    }

    private void LiftFinger()
    {
        if (_isFingerDown)
            world.Pointers.Up(0, _position);
        _isFingerDown = false;
    }

    /// <summary>In pixels from the lower left corner. The library counts from the top.</summary>
    private Vector2 FindPosition()
    {
        var place = Raylib.GetMousePosition() * WindowUnit.Pixels;
        return new Vector2(place.X, world.Device.Height - place.Y);
    }
}
