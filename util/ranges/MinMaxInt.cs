using Engine;

namespace Corestone.Runtime;

/// <summary>A range of integers. With very large numbers, the middle and the magnitude overflow without an error.</summary>
public struct MinMaxInt(int min, int max) : IMinMax<int>
{
    public MinMaxInt(int value) : this(value, value)
    {
    }

    /// <summary>The range of all integers.</summary>
    public static MinMaxInt Infinity => new(int.MinValue, int.MaxValue);

    [field: Authored] public int Min { get; set; } = min;

    [field: Authored] public int Max { get; set; } = max;

    public readonly int Middle => unchecked(Min + Max) / 2;

    public readonly int Magnitude
    {
        get
        {
            // Not Math.Abs, because that throws for the smallest integer.
            var distance = unchecked(Max - Min);
            return distance < 0 ? unchecked(-distance) : distance;
        }
    }

    public readonly int Clamp(int value) => value < Min ? Min : value < Max ? value : Max;

    public readonly bool Contains(int value) => Min <= value && value <= Max;

    public readonly bool Contains(float value) => Min <= value && value <= Max;
}
