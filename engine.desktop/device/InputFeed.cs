using System.Text;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Tells a world what keyboard, mouse and gamepad do. The mouse is a finger on the interface; while it turns the view
/// it is none. The library reports a finger on a touch screen as the mouse.
/// </summary>
internal sealed class InputFeed(World world)
{
    /// <summary>How far a notch of the wheel moves a list, in units of the interface.</summary>
    private const float Notch = 110;

    private const float AxisStep = 0.002f;

    private static readonly (MouseButton Button, string Path)[] MouseButtons =
    [
        (MouseButton.Left, "<Mouse>/leftButton"),
        (MouseButton.Right, "<Mouse>/rightButton"),
        (MouseButton.Middle, "<Mouse>/middleButton"),
    ];

    private readonly bool[] _heldKeys = new bool[Keys.Keyboard.Length];
    private readonly bool[] _heldButtons = new bool[Keys.Gamepad.Length];
    private readonly bool[] _heldMouse = new bool[MouseButtons.Length];
    private Vector2 _leftStick, _rightStick;
    private Vector2 _mouse, _mouseBeforeCapture;
    private bool _isFingerDown, _isCaptured, _hasJumped, _hasFocus = true;

    /// <summary>The key for it was pressed; whoever obeys sets it back.</summary>
    public bool WantsOtherWindow { get; set; }

    /// <summary>Fetches what has happened since the last call. The more often, the less is missed of a quick tap.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        var hadFocus = _hasFocus;
        _hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !_hasFocus)
            LetGo();
        ReadKeys();
        ReadText();
        ReadMouse();
        ReadGamepad();
    }

    /// <summary>Hides the cursor while the mouse turns the view, and puts it back where it was.</summary>
    public void FollowCapture()
    {
        var turnsView = world.Input.MouseTurnsView && _hasFocus;
        if (turnsView == _isCaptured)
            return;
        _isCaptured = turnsView;
        if (turnsView)
        {
            LiftFinger();
            _mouseBeforeCapture = Raylib.GetMousePosition();
            Raylib.DisableCursor();
        }
        else
        {
            Raylib.EnableCursor();
            Raylib.SetMousePosition((int)_mouseBeforeCapture.X, (int)_mouseBeforeCapture.Y);
        }

        _hasJumped = true;
    }

    private void LetGo()
    {
        world.Input.ReleaseAll();
        Array.Clear(_heldKeys);
        Array.Clear(_heldButtons);
        Array.Clear(_heldMouse);
        LiftFinger();
    }

    private void ReadKeys()
    {
        // The queue also knows keys that have been let go since.
        while (Raylib.GetKeyPressed() is not 0 and var pressed)
        {
            WantsOtherWindow |= pressed == (int)KeyboardKey.F11;
            for (var i = 0; i < Keys.Keyboard.Length; i++)
            {
                if ((int)Keys.Keyboard[i].Key == pressed)
                    WriteKey(i, true);
            }

            // Letters come in a queue of their own. Taken with their keys they stay in order with the others: the last
            // one before the enter key belongs to what is entered.
            if (pressed < (int)KeyboardKey.Escape)
                ReadLetter();
        }

        for (var i = 0; i < _heldKeys.Length; i++)
        {
            if (!_heldKeys[i])
                continue;
            if (Raylib.IsKeyUp(Keys.Keyboard[i].Key))
                WriteKey(i, false);
            else if (world.Input.TextFocus is not null && Raylib.IsKeyPressedRepeat(Keys.Keyboard[i].Key))
                WriteKey(i, true);
        }

        void WriteKey(int index, bool isPressed)
        {
            _heldKeys[index] = isPressed;
            world.Input.Write(Keys.Keyboard[index].Path, isPressed);
        }
    }

    private void ReadText()
    {
        while (ReadLetter())
        {
        }
    }

    private bool ReadLetter()
    {
        var character = Raylib.GetCharPressed();
        if (character != 0 && Rune.IsValid(character))
            world.Input.Type(new Rune(character).ToString());
        return character != 0;
    }

    private void ReadMouse()
    {
        for (var i = 0; i < MouseButtons.Length; i++)
        {
            bool isDown = Raylib.IsMouseButtonDown(MouseButtons[i].Button);
            if (isDown == _heldMouse[i])
                continue;
            _heldMouse[i] = isDown;
            world.Input.Write(MouseButtons[i].Path, isDown);
        }

        if (_isCaptured)
        {
            // The jump to the middle of the window is no movement.
            var way = _hasJumped ? Vector2.Zero : Raylib.GetMouseDelta();
            _hasJumped = false;
            if (way != Vector2.Zero)
                world.Input.Write("<Mouse>/delta", new Vector2(way.X, -way.Y));
            return;
        }

        var position = MousePosition();
        if (_heldMouse[0] && !_isFingerDown)
            world.Pointers.Down(0, position);
        else if (!_heldMouse[0] && _isFingerDown)
            world.Pointers.Up(0, position);
        else if (position != _mouse)
            world.Pointers.Move(0, position);
        _isFingerDown = _heldMouse[0];
        _mouse = position;
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel == Vector2.Zero)
            return;
        world.Input.Write("<Mouse>/scroll", wheel);
        world.Pointers.Scroll(position, new Vector2(wheel.X, -wheel.Y) * Notch * world.Canvases.Scale);
    }

    private void LiftFinger()
    {
        if (_isFingerDown)
            world.Pointers.Up(0, _mouse);
        _isFingerDown = false;
    }

    /// <summary>In pixels from the lower left corner. The library counts from the top.</summary>
    private Vector2 MousePosition()
    {
        var place = Raylib.GetMousePosition() * WindowUnit.Pixels;
        return new Vector2(place.X, world.Device.Height - place.Y);
    }

    private void ReadGamepad()
    {
        // Unlike keys it is heard whatever window is in front: without this it would play on behind another one.
        var isThere = _hasFocus && Raylib.IsGamepadAvailable(0);
        for (var i = 0; i < _heldButtons.Length; i++)
        {
            bool isDown = isThere && Raylib.IsGamepadButtonDown(0, Keys.Gamepad[i].Button);
            if (isDown == _heldButtons[i])
                continue;
            _heldButtons[i] = isDown;
            world.Input.Write(Keys.Gamepad[i].Path, isDown);
        }

        ReadStick("<Gamepad>/leftStick", ref _leftStick, isThere, GamepadAxis.LeftX, GamepadAxis.LeftY);
        ReadStick("<Gamepad>/rightStick", ref _rightStick, isThere, GamepadAxis.RightX, GamepadAxis.RightY);
    }

    private void ReadStick(string path, ref Vector2 known, bool isThere, GamepadAxis x, GamepadAxis y)
    {
        var value = isThere ? new Vector2(Raylib.GetGamepadAxisMovement(0, x), -Raylib.GetGamepadAxisMovement(0, y)) : Vector2.Zero;
        // A stick trembles all the time.
        if (Vector2.Distance(value, known) < AxisStep)
            return;
        known = value;
        world.Input.Write(path, value);
    }
}
