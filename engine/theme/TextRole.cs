namespace Engine;

/// <summary>What a text is for, such as a title: its size, weight and colour.</summary>
public sealed class TextRole
{
    [Authored] private float _size = 28;
    [Authored] private FaceWeight _weight = FaceWeight.Medium;
    [Authored] private string _color = "white";

    /// <summary>Stays on one line and gets smaller where that is too short.</summary>
    [Authored] private bool _oneLine;

    /// <summary>From ascent to descent, in units of the interface.</summary>
    public float Size => _size;

    public FaceWeight Weight => _weight;

    public bool IsOneLine => _oneLine;

    /// <summary>Its name in the theme.</summary>
    public string Color => _color;
}
