namespace Engine;

/// <summary>The alignment of something within a larger area.</summary>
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
    /// <summary>The part of the free space that is on the left: 0, 0.5 or 1.</summary>
    public static float Across(this Align align) => (int)align % 3 / 2f;

    /// <summary>The part of the free space that is above: 0, 0.5 or 1.</summary>
    public static float Down(this Align align) => (int)align / 3 / 2f;

    /// <summary>The alignment with these parts of the free space on the left and above.</summary>
    public static Align At(float across, float down) => (Align)(down * 6 + across * 2);
}
