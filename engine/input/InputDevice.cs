/*
 * Keeps the controls of a device in a dictionary, which finds them by name regardless of case, and
 * in a list for the loops of Input. Add fills both, and the static methods chain it to build the
 * devices that Input starts with.
 */
namespace Engine;

/// <summary>A device and its controls, in the order in which they were added.</summary>
public sealed class InputDevice(string layout)
{
    private readonly Dictionary<string, InputControl> _byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<InputControl> _controls = [];

    /// <summary>Its name in paths, where it is in angle brackets.</summary>
    public string Layout { get; } = layout;

    public IReadOnlyList<InputControl> Controls => _controls;

    public InputControl this[string name] => Find(name) ?? throw new ArgumentException($"The device {Layout} has no control '{name}'.", nameof(name));

    /// <summary>
    /// Takes a span, so Input.Find can pass the rest of a path without allocating a string. The
    /// whole rest must match: "dpad/up" is a control, but "leftStick/up" gives null, and
    /// InputBinding then tries "leftStick" with a direction.
    /// </summary>
    public InputControl? Find(ReadOnlySpan<char> name) =>
        _byName.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var control) ? control : null;

    public InputDevice Add(ControlKind kind, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            var control = new InputControl($"<{Layout}>/{name}", kind);
            // Throws for a name that exists already, even in other case, before the list changes,
            // so both collections stay equal.
            _byName.Add(name, control);
            _controls.Add(control);
        }

        return this;
    }

    public static InputDevice Keyboard()
    {
        var keyboard = new InputDevice("Keyboard");
        for (var letter = 'a'; letter <= 'z'; letter++)
            keyboard.Add(ControlKind.Button, letter.ToString());
        for (var digit = 0; digit <= 9; digit++)
            keyboard.Add(ControlKind.Button, digit.ToString());
        for (var number = 1; number <= 12; number++)
            keyboard.Add(ControlKind.Button, $"f{number}");
        return keyboard.Add(ControlKind.Button,
            "space", "enter", "escape", "tab", "backspace", "delete", "home", "end", "backquote",
            "upArrow", "downArrow", "leftArrow", "rightArrow", "leftShift", "rightShift", "leftCtrl", "rightCtrl", "leftAlt", "rightAlt");
    }

    /// <summary>
    /// Input.MouseTurnsView relies on "rightButton" being here and doesn't check for null.
    /// </summary>
    public static InputDevice Mouse() => new InputDevice("Mouse")
        .Add(ControlKind.Delta, "delta", "scroll")
        .Add(ControlKind.Button, "leftButton", "rightButton", "middleButton");

    /// <summary>
    /// Triggers are buttons: 0.3 is kept as the value, but a press needs 0.5.
    /// </summary>
    public static InputDevice Gamepad() => new InputDevice("Gamepad")
        .Add(ControlKind.Stick, "leftStick", "rightStick")
        .Add(ControlKind.Button,
            "buttonSouth", "buttonEast", "buttonWest", "buttonNorth", "dpad/up", "dpad/down", "dpad/left", "dpad/right",
            "leftShoulder", "rightShoulder", "leftTrigger", "rightTrigger", "start", "select");
}
