/*
 * Checks small collection types at their edges: a cache that reuses its array, a list sorted by
 * order, an enumerator that can itself be enumerated, and an item that carries a level.
 */
namespace Vortane.Tests;

public class SmallCollectionTests
{
    [Fact]
    public void CacheKeepsItsArrayAndHoldsNothingOld()
    {
        var cache = new ListCache<string>();
        cache.Cache(["a", "b", "c", "d", "e"]);
        // Three items go into the array of five. Index 4 can still be read, but is cleared, so the
        // old strings are not kept alive.
        cache.Cache(["x", "y", "z"]);
        Assert.Equal(["x", "y", "z"], cache);
        Assert.Null(cache[4]);
        cache.Cache([.. "12345678".Select(digit => digit.ToString())]);
        Assert.Equal(8, cache.Count);
        Assert.Throws<IndexOutOfRangeException>(() => cache[8]);
    }

    [Fact]
    public void CacheFilledAnewWhileWalkedEndsTheWalkAtItsNewLength()
    {
        var cache = new ListCache<int>();
        cache.Cache([1, 2, 3, 4]);
        var walked = new List<int>();
        foreach (var number in cache)
        {
            walked.Add(number);
            // The walk goes on at index 2 of the new content, which is 9, and stops there because
            // the length is now three.
            if (number == 2)
                cache.Cache([7, 8, 9]);
        }

        Assert.Equal([1, 2, 9], walked);
    }

    [Theory]
    [InlineData(false, "b1 a2 c2")]
    [InlineData(true, "a2 c2 b1")]
    public void EqualOrderStaysAsItCame(bool descending, string expected)
    {
        // Descending is not the ascending list reversed, which would give c2 a2 b1. Equals keep
        // their order both ways.
        var sorted = new OrderedReadOnlyList<Item>([new("a", 2), new("b", 1), new("c", 2)], descending);
        Assert.Equal(expected, string.Join(' ', sorted.Select(item => $"{item.Name}{item.Order}")));
    }

    [Fact]
    public void CursorAndWalksAreIndependent()
    {
        var cursor = new EnumerableEnumerator<int>([1, 2]);
        Assert.Equal(0, cursor.Current);
        Assert.True(cursor.MoveNext() && cursor.MoveNext());
        // Walking over the cursor starts from the first item and leaves its own position at 2.
        Assert.Equal([1, 2], cursor);
        Assert.Equal(2, cursor.Current);
        Assert.False(cursor.MoveNext());
        cursor.Reset();
        Assert.True(cursor.MoveNext());
        cursor.Dispose();
        Assert.Equal((0, false, false), (cursor.Current, cursor.MoveNext(), cursor.MoveNext()));
        Assert.False(new EnumerableEnumerator<int>([]).MoveNext());
    }

    [Fact]
    public void ItemsWithLevels()
    {
        var card = new LevelableItem<string>("card", 0);
        // The item is a struct that changes in place, so it must be called on the variable and not
        // on a copy.
        card.OnLevelChanged();
        Assert.Equal(new LevelableItem<string>("card", 1), card);
        Assert.NotEqual(new LevelableItem<string>("card", 2), card);
        // Two defaults, which hold no item, are not equal.
        Assert.False(default(LevelableItem<string>).Equals(default));
    }

    private sealed record Item(string Name, int Order) : IOrdered;
}
