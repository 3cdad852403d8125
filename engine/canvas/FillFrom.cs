namespace Engine;

/// <summary>Where an image that is filled in part begins.</summary>
public enum FillFrom : byte
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Clockwise from the top, like the hand of a clock.</summary>
    Around,
}
