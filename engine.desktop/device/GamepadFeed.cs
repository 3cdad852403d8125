using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Reports the gamepad in use: the first one that moves while the last one rests. Flight sticks and other devices are
/// listed among the gamepads, too. All buttons are released when it is unplugged or ignored.
/// </summary>
internal sealed class GamepadFeed(Input input)
{
    /// <summary>Smaller changes are ignored, because a stick trembles all the time.</summary>
    private const float LeastStep = 0.002f;

    /// <summary>A smaller tilt doesn't count as use: the stick of a gamepad on the table may lean to a side.</summary>
    private const float LeastTilt = 0.4f;

    private const int Places = 4;

    private static readonly (GamepadButton Button, string Path)[] Buttons =
    [
        (GamepadButton.RightFaceDown, "<Gamepad>/buttonSouth"),
        (GamepadButton.RightFaceRight, "<Gamepad>/buttonEast"),
        (GamepadButton.RightFaceLeft, "<Gamepad>/buttonWest"),
        (GamepadButton.RightFaceUp, "<Gamepad>/buttonNorth"),
        (GamepadButton.LeftFaceUp, "<Gamepad>/dpad/up"),
        (GamepadButton.LeftFaceDown, "<Gamepad>/dpad/down"),
        (GamepadButton.LeftFaceLeft, "<Gamepad>/dpad/left"),
        (GamepadButton.LeftFaceRight, "<Gamepad>/dpad/right"),
        (GamepadButton.LeftTrigger1, "<Gamepad>/leftShoulder"),
        (GamepadButton.RightTrigger1, "<Gamepad>/rightShoulder"),
        (GamepadButton.LeftTrigger2, "<Gamepad>/leftTrigger"),
        (GamepadButton.RightTrigger2, "<Gamepad>/rightTrigger"),
        (GamepadButton.MiddleRight, "<Gamepad>/start"),
        (GamepadButton.MiddleLeft, "<Gamepad>/select"),
    ];

    private readonly bool[] _held = new bool[Buttons.Length];
    private Vector2 _leftStick, _rightStick;
    private int _place;

    public void Read(bool isHeard)
    {
        _place = FindPlace();
        isHeard = isHeard && Raylib.IsGamepadAvailable(_place);
        for (var i = 0; i < Buttons.Length; i++)
        {
            var isDown = isHeard && Raylib.IsGamepadButtonDown(_place, Buttons[i].Button);
            if (isDown == _held[i])
                continue;
            _held[i] = isDown;
            input.Write(Buttons[i].Path, isDown);
        }

        ReadStick("<Gamepad>/leftStick", ref _leftStick, isHeard, GamepadAxis.LeftX, GamepadAxis.LeftY);
        ReadStick("<Gamepad>/rightStick", ref _rightStick, isHeard, GamepadAxis.RightX, GamepadAxis.RightY);
    }

    private void ReadStick(string path, ref Vector2 known, bool isHeard, GamepadAxis x, GamepadAxis y)
    {
        var value = isHeard ? ReadStick(_place, x, y) : Vector2.Zero;
        if (Vector2.Distance(value, known) < LeastStep)
            return;
        known = value;
        input.Write(path, value);
    }

    private int FindPlace()
    {
        if (Moves(_place))
            return _place;
        for (var i = 0; i < Places; i++)
        {
            if (Moves(i))
                return i;
        }

        return _place;
    }

    private static Vector2 ReadStick(int place, GamepadAxis x, GamepadAxis y) =>
        new(Raylib.GetGamepadAxisMovement(place, x), -Raylib.GetGamepadAxisMovement(place, y));

    private static bool Moves(int place)
    {
        if (!Raylib.IsGamepadAvailable(place))
            return false;
        foreach (var (button, _) in Buttons)
        {
            if (Raylib.IsGamepadButtonDown(place, button))
                return true;
        }

        return ReadStick(place, GamepadAxis.LeftX, GamepadAxis.LeftY).Length() > LeastTilt
            || ReadStick(place, GamepadAxis.RightX, GamepadAxis.RightY).Length() > LeastTilt;
    }
}
