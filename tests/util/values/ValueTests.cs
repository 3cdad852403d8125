/*
 * Checks when RxValue notifies its listeners and what it equals, and how often EntityQuantity
 * yields its entity when enumerated.
 */
namespace Corestone.Runtime.Tests;

public class ValueTests
{
    [Fact]
    public void OnlyChangesAreTold()
    {
        // Assigning 5 again is silent, and a listener already finds the new value stored.
        var rx = new RxValue<int>(5);
        var heard = new List<(int Told, int Held)>();
        rx.Changed += value => heard.Add((value, rx.Value));
        rx.Value = 5;
        rx.Value = 7;
        Assert.Equal([(7, 7)], heard);
    }

    [Fact]
    public void ListenerMayAssignAgain()
    {
        var rx = new RxValue<int>(0);
        var heard = new List<int>();
        // Assigning 3 while 1 is being announced starts a nested round. Its repeated 3 is no
        // change, which ends the recursion. The second listener hears 3 first and then the outer
        // 1, although 3 is held.
        rx.Changed += value => rx.Value = 3;
        rx.Changed += heard.Add;
        rx.Value = 1;
        Assert.Equal([3, 1], heard);
        Assert.Equal(3, rx.Value);
    }

    [Fact]
    public void ReactiveValuesEqualByWhatTheyHold()
    {
        var rx = new RxValue<int>(3);
        RxValue<int>? missing = null;
        Assert.True(rx == new RxValue<int>(3) && rx == 3 && 3 == rx && rx.Equals((object)3) && rx.Equals((object)new RxValue<int>(3)));
        Assert.True(rx != missing && rx != 4 && !rx.Equals((object)3L) && !rx.Equals(missing));
        Assert.Equal(4, rx + 1);
    }

    /// <summary>
    /// A negative quantity is kept as it is but yields nothing.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 0)]
    [InlineData(-2, 0)]
    public void QuantityYieldsItsEntityThatOften(int quantity, int expected)
    {
        var gold = new EntityQuantity<string>("gold", quantity);
        Assert.Equal((quantity, expected), (gold.Quantity, gold.Count(entity => entity == "gold")));
    }

    [Fact]
    public void QuantityRaisedWhileWalkingCounts()
    {
        var gold = new EntityQuantity<string>("gold", 2);
        var walked = 0;
        foreach (var _ in gold)
        {
            walked++;
            // The walk reads the quantity anew at each step, so it goes on to 4.
            gold.Quantity = 4;
        }

        Assert.Equal(4, walked);
    }
}
