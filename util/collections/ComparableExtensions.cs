namespace Corestone.Runtime;

public static class ComparableExtensions
{
    /// <summary>Whether the value is between two others or equal to one of them.</summary>
    public static bool IsContained<T>(this IComparable<T> value, T lessInclusive, T moreInclusive) =>
        value.CompareTo(lessInclusive) >= 0 && value.CompareTo(moreInclusive) <= 0;
}
