namespace Corestone.Runtime.ObjectFilter;

/// <summary>What a <see cref="NumericFilter{T}"/> compares a number with.</summary>
public enum FilterType
{
    InRange = 0,
    Comparison = 1,
    DynamicMinMaxComparison = 2,
}
