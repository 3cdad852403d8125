/*
 * Draws numbers from World.Current anew at each call, and picks elements from lists. List draws
 * its own index, while WeightedList draws nothing: it walks the list with the number that the
 * caller supplies.
 */
using Engine;

namespace Corestone.Runtime;

/// <summary>Uses the random numbers of the running world.</summary>
public sealed class GlobalRandom : IRandom
{
    public int Range(int minInclusive, int maxExclusive) => World.Current.Random.Range(minInclusive, maxExclusive);

    public float Range(float minInclusive, float maxInclusive) => World.Current.Random.Range(minInclusive, maxInclusive);

    public T List<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    public T? WeightedList<T>(IReadOnlyList<T> list, float weight, Func<T, float> weightGetter) =>
        WeightedList(list, weight, FindMinWeight(list, weightGetter), weightGetter);

    public T? WeightedList<T>(IReadOnlyList<T> list, float weight, float minWeight, Func<T, float> weightGetter)
    {
        var interval = new MinMaxFloat(minWeight);
        foreach (var element in list)
        {
            // Each range starts where the last one ended. With minimum 1 and weights 1 and 3, the
            // ranges are 1 to 2 and 2 to 5, so 2 gives the first element.
            interval = new MinMaxFloat(interval.Max, interval.Max + weightGetter(element));
            if (interval.Contains(weight))
                return element;
        }

        return default;
    }

    /// <summary>
    /// Throws for an empty list, whereas the overload that is given a minimum returns the default.
    /// </summary>
    private static float FindMinWeight<T>(IReadOnlyList<T> list, Func<T, float> weightGetter) => list.Min(weightGetter);
}
