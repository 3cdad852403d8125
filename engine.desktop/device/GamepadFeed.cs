using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Tells what the first gamepad does. One that is pulled out, or not to be heard, lets go of everything.</summary>
internal sealed class GamepadFeed(Input input)
{
    /// <summary>A stick trembles all the time.</summary>
    private const float LeastStep = 0.002f;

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

    public void Read(bool isHeard)
    {
        isHeard = isHeard && Raylib.IsGamepadAvailable(0);
        for (var i = 0; i < Buttons.Length; i++)
        {
            var isDown = isHeard && Raylib.IsGamepadButtonDown(0, Buttons[i].Button);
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
        var value = isHeard ? new Vector2(Raylib.GetGamepadAxisMovement(0, x), -Raylib.GetGamepadAxisMovement(0, y)) : Vector2.Zero;
        if (Vector2.Distance(value, known) < LeastStep)
            return;
        known = value;
        input.Write(path, value);
    }
}
