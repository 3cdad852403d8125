namespace Corestone.Runtime.Tests;

/// <summary>Returns what the test sets: a whole number, and for floats the position between the limits, from 0 to 1.</summary>
internal sealed class ScriptedRandom(int number, float ratio = 0) : IRandom
{
    private readonly GlobalRandom _picks = new();

    public int Range(int minInclusive, int maxExclusive) => Math.Clamp(number, minInclusive, maxExclusive - 1);

    public float Range(float minInclusive, float maxInclusive) => float.Lerp(minInclusive, maxInclusive, ratio);

    public T List<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    public T? WeightedList<T>(IReadOnlyList<T> list, float weight, Func<T, float> weightGetter) =>
        _picks.WeightedList(list, weight, weightGetter);

    public T? WeightedList<T>(IReadOnlyList<T> list, float weight, float minWeight, Func<T, float> weightGetter) =>
        _picks.WeightedList(list, weight, minWeight, weightGetter);
}
