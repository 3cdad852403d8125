namespace Engine;

/// <summary>The appearance of a kind of button in each of its states.</summary>
public sealed class ButtonLook
{
    [Authored] private State _normal = new();
    [Authored] private State? _hovered;
    [Authored] private State? _pressed;
    [Authored] private State? _disabled;
    [Authored] private State? _waiting;

    public State Normal => _normal;

    /// <summary>Under the mouse.</summary>
    public State Hovered => _hovered ?? _normal;

    public State Pressed => _pressed ?? _normal;
    public State Disabled => _disabled ?? _normal;

    /// <summary>Between a press and its result.</summary>
    public State Waiting => _waiting ?? Disabled;

    public sealed class State
    {
        [Authored] private string _panel = "";
        [Authored] private string _color = "white";

        /// <summary>The panel's name in the theme.</summary>
        public string Panel => _panel;

        /// <summary>The name of the colour for its text and icons.</summary>
        public string Color => _color;
    }
}
