namespace Engine;

/// <summary>What a text is for, such as a title: its size, weight and colour.</summary>
public sealed class TextRole
{
    [Authored] private float _size = 28;
    [Authored] private FaceWeight _weight = FaceWeight.Medium;
    [Authored] private string _color = "white";

    /// <summary>From ascent to descent, in units of the interface.</summary>
    public float Size => _size;

    public FaceWeight Weight => _weight;

    /// <summary>Its name in the theme.</summary>
    public string Color => _color;
}
