/*
 * Checks the extension methods for sequences, lists, arrays and dictionaries, mostly at their
 * edges: empty or null input, repeated elements, and indices or counts out of range. The
 * constructor enters a world before each test, and Dispose leaves it before the world itself is
 * disposed of.
 */
using Engine;

namespace Corestone.Runtime.Tests;

public sealed class CollectionTests : IDisposable
{
    private readonly World _world = new();
    private readonly World.Entered _entered;

    public CollectionTests() => _entered = _world.Enter();

    public void Dispose()
    {
        _entered.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void LeavingOut()
    {
        int[] numbers = [1, 2, 1, 3];
        Assert.Equal([2, 3], numbers.Except(1));
        Assert.Equal([2, 1, 3], numbers.ExceptOnce(1));
        Assert.Equal([1, 1], numbers.Except(number => number > 1));
        // Given a sequence, Except works as a set difference: the repeated 1 comes out once,
        // unlike in the calls above.
        Assert.Equal([1, 3], numbers.Except([2]));
    }

    /// <summary>
    /// The first occurrence decides: in "aba" the successor of 'a' is 'b', although the last 'a'
    /// would wrap around to the first.
    /// </summary>
    [Theory]
    [InlineData("abc", 'c', 'a')]
    [InlineData("abc", 'a', 'b')]
    [InlineData("aba", 'a', 'b')]
    [InlineData("a", 'a', 'a')]
    public void BehindTheLastComesTheFirst(string sequence, char element, char expected) => Assert.Equal(expected, sequence.CircularNextOf(element));

    [Fact]
    public void NothingFollowsWhatIsNotThere()
    {
        Assert.Equal("Collection is empty", Assert.Throws<InvalidOperationException>(() => "".CircularNextOf('a')).Message);
        Assert.Equal("Collection doesn't contain element: d", Assert.Throws<ArgumentException>(() => "abc".CircularNextOf('d')).Message);
        Assert.Equal((-1, 1), (new List<int> { 1, 2 }.IndexOf(number => number > 2), "abc".IndexOf(letter => letter == 'b')));
    }

    /// <summary>
    /// The keys are not in ascending order, so the search can't rely on sorting. With int.MinValue
    /// the distance to 2 is 2147483650, which does not fit an int, and a wrapped difference would
    /// pick a wrong key.
    /// </summary>
    [Theory]
    [InlineData(6, 5)]
    [InlineData(5, 5)]
    [InlineData(-99, 2)]
    [InlineData(int.MinValue, 2)]
    public void NearestKey(int wanted, int expected)
    {
        int[] keys = [8, 5, 2];
        Assert.True(keys.TryGetNearest(wanted, key => key, out var nearest));
        Assert.Equal(expected, nearest);
    }

    [Fact]
    public void NearestOfEquallyNearOfOneAndOfNone()
    {
        // 3 and 4 both lie 0.5 away, and the earlier element wins.
        Assert.True(new float[] { 3, 4 }.TryGetNearest(3.5f, key => key, out var earlier));
        Assert.Equal(3, earlier);
        // A lone element is the answer whatever its key, so the key function, which would throw,
        // is not called.
        Assert.True(new[] { 9 }.TryGetNearest(0, (int _) => throw new InvalidOperationException("not asked"), out var only));
        Assert.Equal(9, only);
        Assert.False(Array.Empty<int>().TryGetNearest(0, key => key, out _));
    }

    [Fact]
    public void PicksComeFromDifferentPositions()
    {
        int[] numbers = [1, 2, 3, 4];
        var picks = numbers.GetRandom(3);
        Assert.Equal(3, picks.Distinct().Count());
        // The picks are a lazy sequence: each enumeration draws anew, so comparing it with itself
        // must show a difference within 50 tries. Callers who need a stable result have to store
        // it in a list.
        Assert.Contains(Enumerable.Range(0, 50), _ => !picks.SequenceEqual(picks));
        // Asking for more than there is gives each element once, and a negative count gives
        // nothing.
        Assert.Equal(numbers, numbers.GetRandom(9).Order());
        Assert.Empty(numbers.GetRandom(-1));
        Assert.Contains(numbers.GetRandom(), numbers);
        Assert.Null(((string[]?)null).GetRandom());
    }

    [Fact]
    public void ShufflingKeepsWhatIsThere()
    {
        var numbers = Enumerable.Range(0, 50).ToList();
        numbers.Shuffle();
        // The list is shuffled in place. With 50 elements, the chance of getting the old order
        // back is one in 50 factorial.
        Assert.NotEqual(Enumerable.Range(0, 50), numbers);
        Assert.Equal(Enumerable.Range(0, 50), numbers.Order());
    }

    [Fact]
    public void ListsGiveAndTakeAtTheirEnds()
    {
        var list = new List<int> { 1, 2, 3 };
        // GetSafe answers an index outside the list with the default value, while GetClamped moves
        // it to the nearest end: 10 gives the last element and -4 the first.
        Assert.Equal((0, 3, 1, 3), (list.GetSafe(3), list.GetClamped(10), list.GetClamped(-4), list.GetSafe(2)));
        Assert.Equal(0, new List<int>().GetClamped(2));
        list.SetLength(2);
        Assert.Equal([1, 2], list);
        list.SetLength(4);
        Assert.Equal([1, 2, 0, 0], list);
        list.SetLength(-1);
        Assert.Empty(list);
    }

    [Fact]
    public void FailedStepsLeaveWhatWasThere()
    {
        int[] array = [1, 2];
        Assert.Throws<IndexOutOfRangeException>(() => array.Swap(0, 2));
        array.Swap(0, 1);
        // The result [2, 1, 3] also shows that the failed swap before wrote nothing, since
        // otherwise 1 and 2 would not both be there.
        Assert.Equal([2, 1, 3], array.CopyWithElementAtEnd(3));

        var dictionary = new Dictionary<int, string>();
        // The pairs are added one by one, so those ahead of the duplicate key remain after the
        // exception.
        Assert.Throws<ArgumentException>(() => dictionary.AddRange([new(1, "a"), new(2, "b"), new(1, "c")]));
        Assert.Equal(["a", "b"], dictionary.Values);
    }

    /// <summary>
    /// The limits are not put in order: 7 between 10 and 5 does not count.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 10, true)]
    [InlineData(10, 5, 10, true)]
    [InlineData(11, 5, 10, false)]
    [InlineData(7, 10, 5, false)]
    public void BothEndsBelongToARange(int value, int less, int more, bool expected) => Assert.Equal(expected, value.IsContained(less, more));

    [Fact]
    public void EmptyOrMissing()
    {
        Assert.True(((int[]?)null).IsNullOrEmpty());
        Assert.True(new Dictionary<int, int>().IsNullOrEmpty());
        Assert.False(new List<int> { 1 }.IsNullOrEmpty());
        Assert.False("a".IsNullOrEmpty());
        Assert.Empty(((int[]?)null).EmptyIfNull());
    }
}
