/*
 * Checks the guards for arguments, with the exceptions and names they report, and the validator's
 * three questions about lists. The last test shows that destroyed scene objects are treated like
 * null.
 */
namespace Vortane.Infrastructure.Tests;

public class CheckTests
{
    [Fact]
    public void ArgumentsAreNamedInTheFailure()
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(5, "count");
        // Zero is the default of int and so counts as missing, just like null. Without a name the
        // exception speaks of "arg".
        Assert.Equal("count", Assert.Throws<ArgumentNullException>(() => ThrowHelper.ThrowIfArgumentNullOrDefault(0, "count")).ParamName);
        Assert.Equal("arg", Assert.Throws<ArgumentNullException>(() => ThrowHelper.ThrowIfArgumentNullOrDefault<string>(null)).ParamName);

        ThrowHelper.ThrowIfArgumentNotFulfillCondition(5, count => count > 4, "count");
        // The message is compared whole. A ParamName would add its own text to it, so the name
        // appears in the sentence alone.
        Assert.Equal("Argument 'count' does not fulfill the condition.",
            Assert.Throws<ArgumentException>(() => ThrowHelper.ThrowIfArgumentNotFulfillCondition(5, count => count > 5, "count")).Message);
        Assert.Equal("condition", Assert.Throws<ArgumentNullException>(() => ThrowHelper.ThrowIfArgumentNotFulfillCondition(5, null!)).ParamName);
    }

    [Theory]
    [InlineData("empty", new string[0], false, false, true)]
    [InlineData("twice nothing", new string?[] { null, null }, true, true, true)]
    [InlineData("one missing", new[] { "a", null }, false, true, false)]
    [InlineData("all there", new[] { "a", "a" }, true, false, false)]
    public void Lists(string why, string?[] elements, bool duplicates, bool missing, bool none)
    {
        // A list has no elements when it is empty or holds nothing but nulls. Two nulls are also
        // duplicates of each other.
        var actual = (Validator.HasDuplicateElements(elements), Validator.HasNullElements(elements), Validator.HasNoElements(elements));
        Assert.True((duplicates, missing, none) == actual, $"{why}: {actual}");
    }

    [Fact]
    public void DestroyedObjectsCountAsMissing()
    {
        using var world = new World();
        var gone = new SceneObject(world, "gone");
        // The reference itself stays non-null, so a plain comparison with null would not be enough
        // to find it.
        gone.Destroy();
        world.Tick(0.1f);
        Assert.True(Validator.HasNullElements([gone]));
    }
}
