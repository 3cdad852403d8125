/*
 * Supplies NumericFilter with float limits and a float comparer. The base class reads the limits
 * during a dynamic test, so changed limits count from the next one.
 */
using Engine;

namespace Corestone.Runtime.ObjectFilter;

public class FloatNumericFilter : NumericFilter<float>
{
    [Authored] public float MinValue = float.MinValue;
    [Authored] public float MaxValue = float.MaxValue;

    protected override IEqualityComparer CreateDefaultComparer() => new EqualityComparer();

    protected override float GetMinValue() => MinValue;

    protected override float GetMaxValue() => MaxValue;

    /// <summary>Only equality is approximate.</summary>
    public sealed class EqualityComparer : IEqualityComparer
    {
        public bool LessThan(float a, float b) => a < b;

        public bool LessThanOrEqual(float a, float b) => a <= b;

        /// <summary>
        /// The ordered comparisons don't use this tolerance, so a number just above a limit can
        /// equal it and still fail LessThanOrEqual.
        /// </summary>
        public bool Equals(float a, float b) => a.Approximately(b);

        public bool GreaterThan(float a, float b) => a > b;

        public bool GreaterThanOrEqual(float a, float b) => a >= b;
    }
}
