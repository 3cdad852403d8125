/*
 * Checks lookups in a map filled from a list of entries, by a single key or by a pair of keys
 * given as a tuple.
 */
namespace Vortane.Common.Tests;

public class DataMapTests
{
    [Fact]
    public void ValuesByKeyAndByPair()
    {
        var map = new DataMap<DayOfWeek, string> { Data = [new() { Key = DayOfWeek.Monday, Value = "blue" }] };
        Assert.Equal("blue", map.Get(DayOfWeek.Monday));
        Assert.Throws<KeyNotFoundException>(() => map.Get(DayOfWeek.Sunday));
        Assert.False(map.Contains(DayOfWeek.Sunday) || map.TryGetValue(DayOfWeek.Sunday, out _));

        var pairs = new DataMap<int, bool, string> { Data = [new() { Key1 = 1, Key2 = true, Value = "both" }] };
        Assert.Equal("both", pairs.Get((1, true)));
    }

    [Fact]
    public void KeyThatIsThereTwiceFailsTheFirstLookUp()
    {
        var map = new DataMap<int, string> { Data = [new() { Key = 1, Value = "a" }, new() { Key = 1, Value = "b" }] };
        // Building the map with a repeated key passes; the lookup fails. It asks for 2, not for
        // the repeated 1, so the whole list is checked on first use.
        Assert.Throws<ArgumentException>(() => map.Contains(2));
    }
}
