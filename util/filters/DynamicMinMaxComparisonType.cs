/*
 * Selects the limit and the comparison that NumericFilter uses in CompareWithBounds.
 */
namespace Corestone.Runtime.ObjectFilter;

public enum DynamicMinMaxComparisonType
{
    GreaterThanMin = 0,
    GreaterThanOrEqualMin = 1,
    EqualsMin = 2,
    LessThanMax = 3,
    LessThanOrEqualMax = 4,
    EqualsMax = 5,
}
