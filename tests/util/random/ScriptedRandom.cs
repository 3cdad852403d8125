namespace Corestone.Runtime.Tests;

/// <summary>Draws what the test says: a whole number, and a float that lies so far between its bounds.</summary>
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
