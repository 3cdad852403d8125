using Engine;

namespace Corestone.Runtime;

public static class ListExtensions
{
    /// <summary>Sets the number of elements: removes the last ones, or adds default values.</summary>
    public static void SetLength<T>(this List<T>? list, int count)
    {
        if (list is null)
            return;
        count = Math.Max(count, 0);
        if (list.Count > count)
            list.RemoveRange(count, list.Count - count);
        while (list.Count < count)
            list.Add(default!);
    }

    /// <summary>Shuffles the list in place.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        var count = list.Count;
        for (var i = 0; i < count - 1; i++)
        {
            var other = World.Current.Random.Range(i, count);
            if (other != i)
                (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>Calls the action with the index and value of each element. The list may change its length meanwhile.</summary>
    public static void ForEach<T>(this IList<T> list, Action<int, T> action)
    {
        for (var i = 0; i < list.Count; i++)
            action(i, list[i]);
    }
}
