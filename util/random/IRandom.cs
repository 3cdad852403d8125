namespace Corestone.Runtime;

/// <summary>
/// The random numbers for battles, rewards and gachas. It is passed to the code that needs it, so that tests can
/// control the results.
/// </summary>
public interface IRandom
{
    int Range(int minInclusive, int maxExclusive);

    float Range(float minInclusive, float maxInclusive);

    /// <summary>A random element. All have the same probability.</summary>
    T List<T>(IReadOnlyList<T> list);

    /// <summary>
    /// The same as <see cref="WeightedList{T}(IReadOnlyList{T}, float, float, Func{T, float})"/>, with the smallest
    /// weight of the list as the minimum. The random number has to be drawn accordingly.
    /// </summary>
    T? WeightedList<T>(IReadOnlyList<T> list, float weight, Func<T, float> weightGetter);

    /// <summary>
    /// Finds the element for a random number that the caller has drawn. Each element has a range as long as its weight;
    /// the first one begins at the minimum. A number on the border of two ranges belongs to the earlier element. For one
    /// outside all ranges, the result is the type's default.
    /// </summary>
    T? WeightedList<T>(IReadOnlyList<T> list, float weight, float minWeight, Func<T, float> weightGetter);
}
