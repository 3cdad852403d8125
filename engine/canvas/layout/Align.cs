namespace Engine;

/// <summary>Where something stands in a room that is larger than it.</summary>
public enum Align : byte
{
    UpperLeft,
    UpperCenter,
    UpperRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    LowerLeft,
    LowerCenter,
    LowerRight,
}

public static class AlignExtensions
{
    /// <summary>The part of the free room that lies to the left: 0, a half or 1.</summary>
    public static float Across(this Align align) => (int)align % 3 / 2f;

    /// <summary>The part of the free room that lies above.</summary>
    public static float Down(this Align align) => (int)align / 3 / 2f;
}
