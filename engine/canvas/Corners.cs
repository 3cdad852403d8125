namespace Engine;

/// <summary>The corners of a rectangle in the world, in the order of their indices 0 to 3.</summary>
public readonly record struct Corners(Vector3 LowerLeft, Vector3 UpperLeft, Vector3 UpperRight, Vector3 LowerRight)
{
    public Vector3 this[int index] => index switch
    {
        0 => LowerLeft,
        1 => UpperLeft,
        2 => UpperRight,
        3 => LowerRight,
        _ => throw new ArgumentOutOfRangeException(nameof(index), index, "A rectangle has the corners 0 to 3."),
    };
}
