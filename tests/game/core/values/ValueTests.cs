/*
 * Checks that static objects are kept per world and that an optional value equal to its type's
 * default counts as missing.
 */
namespace Vortane.Infrastructure.Tests;

public class ValueTests
{
    [Fact]
    public void StaticObjectsBelongToTheRunningWorld()
    {
        using var world = new World();
        using var other = new World();
        using (world.Enter())
        {
            Assert.Equal("Object of type System.String not registered", Assert.Throws<InvalidOperationException>(() => StaticObject<string>.Instance).Message);
            StaticObject<string>.Instance = "mine";
            // Entering the other world hides the value; leaving it brings back the first world
            // with "mine" intact.
            using (other.Enter())
                Assert.False(StaticObject<string>.HasValue());
            Assert.Equal("mine", StaticObject<string>.Instance);
            StaticObject<string>.Instance = null;
            Assert.False(StaticObject<string>.HasValue());
        }
    }

    /// <summary>
    /// 0 is the default of int, so it reads as absent, while -1 is present.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(-1, true)]
    public void DefaultCountsAsAbsent(int value, bool expected) => Assert.Equal(expected, new OptionalValue<int> { Value = value }.HasValue);
}
