/*
 * Supplies NumericFilter with int limits and an exact int comparer. The base class reads the
 * limits during each dynamic test, so they can change between tests.
 */
using Engine;

namespace Corestone.Runtime.ObjectFilter;

public class IntNumericFilter : NumericFilter<int>
{
    /// <summary>
    /// Until this is set, GreaterThanOrEqualMin matches every int and GreaterThanMin all but the
    /// lowest.
    /// </summary>
    [Authored] public int MinValue = int.MinValue;
    [Authored] public int MaxValue = int.MaxValue;

    protected override IEqualityComparer CreateDefaultComparer() => new EqualityComparer();

    protected override int GetMinValue() => MinValue;

    protected override int GetMaxValue() => MaxValue;

    public sealed class EqualityComparer : IEqualityComparer
    {
        public bool LessThan(int a, int b) => a < b;

        public bool LessThanOrEqual(int a, int b) => a <= b;

        public bool Equals(int a, int b) => a == b;

        public bool GreaterThan(int a, int b) => a > b;

        public bool GreaterThanOrEqual(int a, int b) => a >= b;
    }
}
