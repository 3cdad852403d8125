/*
 * A float range that keeps its ends as given. If Min is above Max, Contains is false for every
 * value, and Clamp returns Min for values below Min and Max for the others.
 */
using Engine;

namespace Corestone.Runtime;

public struct MinMaxFloat(float min, float max) : IMinMax<float>
{
    public MinMaxFloat(float value) : this(value, value)
    {
    }

    /// <summary>
    /// Contains every value except NaN. Its Middle is NaN, because the two infinities cancel out.
    /// </summary>
    public static MinMaxFloat Infinity => new(float.NegativeInfinity, float.PositiveInfinity);

    [field: Authored] public float Min { get; set; } = min;

    [field: Authored] public float Max { get; set; } = max;

    public readonly float Middle => (Min + Max) * 0.5f;

    public readonly float Magnitude => Math.Abs(Max - Min);

    public readonly float Clamp(float value) => value < Min ? Min : Max < value ? Max : value;

    public readonly bool Contains(float value) => Min <= value && value <= Max;
}
