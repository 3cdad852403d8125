/*
 * Checks a dictionary that can be read from either side, where a key and a value belong to one
 * pair at most. xUnit makes a new instance for each test, so they all start from (1, a) and (2,
 * b).
 */
namespace Corestone.Runtime.Tests;

public class BipolarDictionaryTests
{
    private readonly BipolarDictionary<int, string> _pairs = new();

    public BipolarDictionaryTests()
    {
        _pairs.Add(1, "a");
        _pairs.Add(2, "b");
    }

    [Fact]
    public void AssigningPartsBothFromTheirFormerPartners()
    {
        _pairs[1] = "c";
        Check((1, "c"), (2, "b"));
        // Here 1 leaves "c" and "b" leaves 2, so two pairs shrink to one.
        _pairs["b"] = 1;
        Check((1, "b"));
        _pairs.Add(3, "d");
        _pairs[3] = "b";
        Check((3, "b"));
    }

    [Fact]
    public void FailedAddChangesNothing()
    {
        Assert.Throws<ArgumentException>(() => _pairs.Add(1, "x"));
        Assert.Throws<ArgumentException>(() => _pairs.Add(9, "a"));
        Check((1, "a"), (2, "b"));
    }

    [Fact]
    public void RemovingEitherSideRemovesThePair()
    {
        _pairs.Remove("a");
        _pairs.Remove(2);
        _pairs.Remove(2);
        Check();
    }

    /// <summary>
    /// Expected pairs must come sorted by key. The last check finds values left behind on the
    /// reverse side, so a new value used in a test belongs in its list too.
    /// </summary>
    private void Check(params (int Key, string Value)[] expected)
    {
        Assert.Equal(expected, _pairs.Keys.Order().Select(key => (key, _pairs[key])));
        Assert.All(expected, pair => Assert.Equal(pair.Key, _pairs[pair.Value]));
        Assert.DoesNotContain(new[] { "a", "b", "c", "d", "x" }, value => _pairs.ContainsValue(value) && expected.All(pair => pair.Value != value));
    }
}
