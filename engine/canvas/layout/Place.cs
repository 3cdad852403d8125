namespace Engine;

/// <summary>
/// The position of an element in its parent, from 0 to 1 on each axis from the lower left corner, or stretched along an
/// axis. Content describes it in words: "fill", "top left", "center", "along top" …
/// </summary>
/// <param name="X">Null: from the left edge to the right one.</param>
/// <param name="Y">Null: from the lower edge to the upper one.</param>
public readonly record struct Place(float? X, float? Y)
{
    /// <summary>All places, by the words for them in content.</summary>
    public static readonly IReadOnlyDictionary<string, Place> ByName = new Dictionary<string, Place>
    {
        ["fill"] = new(null, null),
        ["center"] = new(0.5f, 0.5f),
        ["top left"] = new(0, 1),
        ["top"] = new(0.5f, 1),
        ["top right"] = new(1, 1),
        ["left"] = new(0, 0.5f),
        ["right"] = new(1, 0.5f),
        ["bottom left"] = new(0, 0),
        ["bottom"] = new(0.5f, 0),
        ["bottom right"] = new(1, 0),
        ["along top"] = new(null, 1),
        ["along bottom"] = new(null, 0),
        ["along left"] = new(0, null),
        ["along right"] = new(1, null),
    };

    internal float? this[int axis] => axis == 0 ? X : Y;
}
