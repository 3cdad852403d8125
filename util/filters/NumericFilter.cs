/*
 * Tests a number in one of three ways, chosen by FType: IsMatching passes it to IsInRange, Compare
 * or CompareWithBounds. These compare only through Comparer, because T is any struct and has no
 * operators here. Subclasses supply the default comparer and the two limits. The limits are
 * fetched during the test, so an owner must set them before it calls IsMatching.
 */
using Engine;

namespace Corestone.Runtime.ObjectFilter;

/// <summary>
/// Compares a number with a range, a constant, or limits that the filter's owner sets before each test, such as 0 and
/// the present maximum health of a unit.
/// </summary>
public abstract class NumericFilter<T> : IFilter<T> where T : struct
{
    [Authored] public FilterType FType;

    /// <summary>Required for <see cref="FilterType.InRange"/>.</summary>
    [Authored] public IMinMax<T>? ValueRange;
    [Authored] public ComparisonType CType;
    [Authored] public T ComparableValue;
    [Authored] public DynamicMinMaxComparisonType MinMaxComparisonType;

    private IEqualityComparer? _comparer;

    public interface IEqualityComparer
    {
        bool LessThan(T a, T b);

        bool LessThanOrEqual(T a, T b);

        bool Equals(T a, T b);

        bool GreaterThan(T a, T b);

        bool GreaterThanOrEqual(T a, T b);
    }

    public IEqualityComparer Comparer
    {
        // The default is created at the first read and then kept. After null is set, the next read
        // creates it again.
        get => _comparer ??= CreateDefaultComparer();
        set => _comparer = value;
    }

    public virtual bool IsMatching(T target) => FType switch
    {
        FilterType.InRange => IsInRange(target),
        FilterType.Comparison => Compare(target),
        FilterType.DynamicMinMaxComparison => CompareWithBounds(target),
        _ => throw new NotImplementedException($"Logic for {nameof(FilterType)}.{FType} not implemented."),
    };

    /// <summary>
    /// Copies the limit as it is now, so ComparableValue doesn't follow later changes of the limit.
    /// Only the Comparison type reads it in a test.
    /// </summary>
    public void SetMinComparableValue() => ComparableValue = GetMinValue();

    public void SetMaxComparableValue() => ComparableValue = GetMaxValue();

    public bool IsInRangeFilterType() => FType == FilterType.InRange;

    public bool IsComparisonFilterType() => FType == FilterType.Comparison;

    public bool IsDynamicMinMaxComparisonFilterType() => FType == FilterType.DynamicMinMaxComparison;

    protected abstract IEqualityComparer CreateDefaultComparer();

    protected abstract T GetMinValue();

    protected abstract T GetMaxValue();

    private bool IsInRange(T target)
    {
        if (ValueRange is null)
            throw new InvalidOperationException($"{GetType().Name} tests a range but has none. Set its {nameof(ValueRange)}.");
        // Both ends belong to the range: from 1 to 5, an int filter matches 1 and 5 but not 6.
        return Comparer.GreaterThanOrEqual(target, ValueRange.Min) && Comparer.LessThanOrEqual(target, ValueRange.Max);
    }

    /// <summary>
    /// The target is the left operand: LessThan with a ComparableValue of 10 matches 9 but not 10.
    /// </summary>
    private bool Compare(T target) => CType switch
    {
        ComparisonType.LessThan => Comparer.LessThan(target, ComparableValue),
        ComparisonType.LessThanOrEqual => Comparer.LessThanOrEqual(target, ComparableValue),
        ComparisonType.Equals => Comparer.Equals(target, ComparableValue),
        ComparisonType.GreaterThan => Comparer.GreaterThan(target, ComparableValue),
        ComparisonType.GreaterThanOrEqual => Comparer.GreaterThanOrEqual(target, ComparableValue),
        _ => throw new NotImplementedException($"Logic for {nameof(ComparisonType)}.{CType} is not implemented."),
    };

    /// <summary>
    /// Tests one limit and ignores the other. With limits of 0 and 100, LessThanMax matches 99 and
    /// also -5.
    /// </summary>
    private bool CompareWithBounds(T target) => MinMaxComparisonType switch
    {
        DynamicMinMaxComparisonType.GreaterThanMin => Comparer.GreaterThan(target, GetMinValue()),
        DynamicMinMaxComparisonType.GreaterThanOrEqualMin => Comparer.GreaterThanOrEqual(target, GetMinValue()),
        DynamicMinMaxComparisonType.EqualsMin => Comparer.Equals(target, GetMinValue()),
        DynamicMinMaxComparisonType.LessThanMax => Comparer.LessThan(target, GetMaxValue()),
        DynamicMinMaxComparisonType.LessThanOrEqualMax => Comparer.LessThanOrEqual(target, GetMaxValue()),
        DynamicMinMaxComparisonType.EqualsMax => Comparer.Equals(target, GetMaxValue()),
        _ => throw new NotImplementedException(
            $"Logic for {nameof(DynamicMinMaxComparisonType)}.{MinMaxComparisonType} is not implemented."),
    };
}
