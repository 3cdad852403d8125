namespace Engine;

/// <summary>The role of a text, such as a title, with its size, weight and colour.</summary>
public sealed class TextRole
{
    [Authored] private float _size = 28;
    [Authored] private FaceWeight _weight = FaceWeight.Medium;
    [Authored] private string _color = "white";

    /// <summary>Whether it stays on one line and shrinks if that is too short.</summary>
    [Authored] private bool _oneLine;

    /// <summary>
    /// Whether all digits have the same width, so that a number that changes doesn't move what is beside it.
    /// </summary>
    [Authored] private bool _evenDigits;

    /// <summary>From ascent to descent, in units of the interface.</summary>
    public float Size => _size;

    public FaceWeight Weight => _weight;

    public bool IsOneLine => _oneLine;

    public bool HasEvenDigits => _evenDigits;

    /// <summary>The name of its colour in the theme.</summary>
    public string Color => _color;
}
