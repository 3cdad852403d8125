using Engine;

namespace Corestone.Runtime;

/// <summary>A range of whole numbers. Middle and magnitude wrap where 32 bits don't hold them.</summary>
public struct MinMaxInt(int min, int max) : IMinMax<int>
{
    public MinMaxInt(int value) : this(value, value)
    {
    }

    /// <summary>All whole numbers there are.</summary>
    public static MinMaxInt Infinity => new(int.MinValue, int.MaxValue);

    [field: Authored] public int Min { get; set; } = min;

    [field: Authored] public int Max { get; set; } = max;

    public readonly int Middle => unchecked(Min + Max) / 2;

    public readonly int Magnitude
    {
        get
        {
            // Not Math.Abs: it throws for the one number that has no counterpart.
            var distance = unchecked(Max - Min);
            return distance < 0 ? unchecked(-distance) : distance;
        }
    }

    public readonly int Clamp(int value) => value < Min ? Min : value < Max ? value : Max;

    public readonly bool Contains(int value) => Min <= value && value <= Max;

    public readonly bool Contains(float value) => Min <= value && value <= Max;
}
