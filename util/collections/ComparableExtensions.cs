namespace Corestone.Runtime;

public static class ComparableExtensions
{
    /// <summary>Whether the value lies between the two, both ends included.</summary>
    public static bool IsContained<T>(this IComparable<T> value, T lessInclusive, T moreInclusive) =>
        value.CompareTo(lessInclusive) >= 0 && value.CompareTo(moreInclusive) <= 0;
}
