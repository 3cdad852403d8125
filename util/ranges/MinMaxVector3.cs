/*
 * Three float ranges, each with a flag that tells whether it limits its axis. X, Y and Z apply the
 * flags and give an infinite range for a free axis; Clamp builds on them, and Contains checks the
 * flags itself. Min, Max and Magnitude read the stored ranges whatever the flags say, so on a free
 * axis they are not limits.
 */
using Engine;

namespace Corestone.Runtime;

/// <summary>A range for each axis. An axis can have none; then it allows all values.</summary>
public struct MinMaxVector3 : IMinMax<Vector3>
{
    // For an editor: the headings of the axes, and the width of the labels.
    public const string XGroup = "X";
    public const string YGroup = "Y";
    public const string ZGroup = "Z";
    public const float LabelWidth = 20;

    [Authored] private MinMaxFloat x;
    [Authored] private MinMaxFloat y;
    [Authored] private MinMaxFloat z;

    public MinMaxVector3(Vector3 min, Vector3 max, bool useRangeForX, bool useRangeForY, bool useRangeForZ)
        : this(useRangeForX, min.X, max.X, useRangeForY, min.Y, max.Y, useRangeForZ, min.Z, max.Z)
    {
    }

    /// <summary>An axis without a range only stores its minimum.</summary>
    public MinMaxVector3(
        bool useRangeForX, float minX, float maxX,
        bool useRangeForY, float minY, float maxY,
        bool useRangeForZ, float minZ, float maxZ)
    {
        UseRangeForX = useRangeForX;
        // Without a range the maximum is dropped: minX 2 and maxX 5 are stored as 2 to 2.
        x = new MinMaxFloat(minX, useRangeForX ? maxX : minX);
        UseRangeForY = useRangeForY;
        y = new MinMaxFloat(minY, useRangeForY ? maxY : minY);
        UseRangeForZ = useRangeForZ;
        z = new MinMaxFloat(minZ, useRangeForZ ? maxZ : minZ);
    }

    [field: Authored] public bool UseRangeForX { get; set; }

    [field: Authored] public bool UseRangeForY { get; set; }

    [field: Authored] public bool UseRangeForZ { get; set; }

    public readonly Vector3 Min => new(x.Min, y.Min, z.Min);

    public readonly Vector3 Max => new(x.Max, y.Max, z.Max);

    public readonly MinMaxFloat X => UseRangeForX ? x : MinMaxFloat.Infinity;

    public readonly MinMaxFloat Y => UseRangeForY ? y : MinMaxFloat.Infinity;

    public readonly MinMaxFloat Z => UseRangeForZ ? z : MinMaxFloat.Infinity;

    /// <summary>0 on axes without a range.</summary>
    public readonly Vector3 Middle =>
        new(UseRangeForX ? x.Middle : 0, UseRangeForY ? y.Middle : 0, UseRangeForZ ? z.Middle : 0);

    /// <summary>
    /// 0 on an axis that was constructed without a range. Switching a flag off later keeps the
    /// stored length.
    /// </summary>
    public readonly Vector3 Magnitude => new(x.Magnitude, y.Magnitude, z.Magnitude);

    /// <summary>
    /// Uses the properties, not the fields, so that a free axis keeps its value. With only Y
    /// limited, to 0 to 2, (9, 5, -7) becomes (9, 2, -7).
    /// </summary>
    public readonly Vector3 Clamp(Vector3 value) => new(X.Clamp(value.X), Y.Clamp(value.Y), Z.Clamp(value.Z));

    /// <summary>
    /// The flag is checked first, so a free axis allows even NaN, which an infinite range would
    /// reject.
    /// </summary>
    public readonly bool Contains(Vector3 value) =>
        (!UseRangeForX || x.Contains(value.X))
        && (!UseRangeForY || y.Contains(value.Y))
        && (!UseRangeForZ || z.Contains(value.Z));
}
