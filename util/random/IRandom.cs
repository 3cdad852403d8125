namespace Corestone.Runtime;

/// <summary>The one source of chance for battles, rewards and gacha. Code that draws is given it, so that a test can decide.</summary>
public interface IRandom
{
    int Range(int minInclusive, int maxExclusive);

    float Range(float minInclusive, float maxInclusive);

    /// <summary>Any element, each as likely as the others.</summary>
    T List<T>(IReadOnlyList<T> list);

    /// <summary>
    /// <see cref="WeightedList{T}(IReadOnlyList{T}, float, float, Func{T, float})"/> from the smallest weight in the
    /// list on, not from 0: draw the roll accordingly.
    /// </summary>
    T? WeightedList<T>(IReadOnlyList<T> list, float weight, Func<T, float> weightGetter);

    /// <summary>
    /// Finds the element that a roll falls on. The elements' weights are laid end to end from the minimum on; a roll
    /// on a border belongs to the earlier one, a roll outside to none. The caller draws the roll itself.
    /// </summary>
    T? WeightedList<T>(IReadOnlyList<T> list, float weight, float minWeight, Func<T, float> weightGetter);
}
