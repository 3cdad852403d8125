/*
 * Throws an item in a bare world without a battle and checks where it is and which events it has
 * raised. The constructor enters the world, creates the item and records its events in a string;
 * each test then sets the item up, throws it and lets time pass in steps of 0.02 seconds through
 * Pass.
 */
namespace Vortane.Tests;

public sealed class ThrowableItemTests : IDisposable
{
    private readonly World _world = new();
    private readonly IDisposable _entered;
    private readonly ThrowableItem _item;
    /// <summary>
    /// One string holds both the order and the number of the events, so an event raised twice fails
    /// the comparison as well.
    /// </summary>
    private string _events = "";

    public ThrowableItemTests()
    {
        // The world has to be entered before the item is created in it. Dispose goes the other
        // way: it leaves the world, then disposes of it.
        _entered = _world.Enter();
        _item = new SceneObject(_world, "Stamp").Add<ThrowableItem>();
        _item.Started.Add(() => _events += "started ");
        _item.Finished.Add(() => _events += "finished ");
    }

    public void Dispose()
    {
        _entered.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void TheDelayIsPartOfTheDuration()
    {
        _item.Delay = 0.5f;
        _item.ThrowWithDuration(new(20, 0, 0), new(30, 0, 0), TimeSpan.FromSeconds(2));
        Pass(0.4);
        // During the delay the item stays where it was, at zero; it isn't moved to the start of
        // the throw yet.
        Assert.Equal((Vector3.Zero, ""), (_item.Transform.Position, _events));
        // Of the 2 seconds, 0.5 are delay and 1.5 flight. Now about 1.25 have passed, so the item
        // has flown for 0.75 seconds and is about halfway, near x = 25.
        Pass(0.85);
        Assert.InRange(_item.Transform.Position.X, 24.5f, 25.8f);
        Assert.Equal("started ", _events);
        Pass(0.9);
        Assert.Equal((new(30, 0, 0), "started finished "), (_item.Transform.Position, _events));
    }

    [Fact]
    public void AnArcIsHalfAsHighAsItIsWide()
    {
        _item.Type = ThrowType.Parabola;
        _item.LookMoveDirection = true;
        _item.ThrowWithSpeed(new(20, 1, 0), new(30, 1, 0), 10);
        var highest = 0f;
        // The way of 10 at a speed of 10 takes one second; 60 steps make 1.2, so the item has
        // landed when the loop ends.
        for (var i = 0; i < 60; i++)
        {
            Pass(0.02);
            highest = Math.Max(highest, _item.Transform.Position.Y);
        }

        // Half the width of 10 is 5, and the throw starts at a height of 1.
        Assert.Equal(6, highest, 0.05f);
        Assert.Equal(new(30, 1, 0), _item.Transform.Position);
        Assert.Equal(1, _item.Transform.Forward.X, 0.001f);
    }

    /// <summary>
    /// A duration equal to the delay and one shorter than it: both leave nothing for the flight.
    /// </summary>
    [Theory]
    [InlineData(0.5)]
    [InlineData(0.2)]
    public void WithNoTimeLeftItIsThereAtOnce(double duration)
    {
        _item.Delay = 0.5f;
        _item.ThrowWithDuration(new(20, 0, 0), new(30, 0, 0), TimeSpan.FromSeconds(duration));
        Pass(0.55);
        Assert.Equal((new(30, 0, 0), "started finished "), (_item.Transform.Position, _events));
    }

    private void Pass(double seconds)
    {
        // Rounds up to whole steps: 0.85 seconds become 43. The small subtraction keeps a rounding
        // error in the division from adding a step when the time is an exact multiple, such as
        // 0.4.
        for (var i = 0; i < seconds / 0.02 - 0.001; i++)
            _world.Tick(0.02f);
    }
}
