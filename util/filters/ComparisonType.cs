/*
 * Selects how NumericFilter compares its target, on the left, with ComparableValue.
 */
namespace Corestone.Runtime.ObjectFilter;

public enum ComparisonType
{
    LessThan = 0,
    LessThanOrEqual = 1,
    Equals = 2,
    GreaterThan = 3,
    GreaterThanOrEqual = 4,
}
