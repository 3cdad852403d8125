namespace Engine;

/// <summary>The side from which a partly shown image is filled.</summary>
public enum FillFrom : byte
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Clockwise from the top, like the hand of a clock.</summary>
    Around,
}
