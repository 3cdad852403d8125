/*
 * Drags a finger across a swipe area in two moves and notes which event is raised on release. Only
 * the last move may decide: the drag to 701 covers 251 from its start, yet its last step of 1 is
 * no swipe.
 */
namespace Vortane.Tests;

public sealed class SwipeTests
{
    [Theory]
    [InlineData("a flick to the right", "right", 400, 600)]
    [InlineData("a flick to the left", "left", 500, 300)]
    [InlineData("a long drag that came to rest", "", 700, 701)]
    public void OnlyTheLastMoveCounts(string why, string expected, float before, float last)
    {
        using var world = new World();
        var heard = "";
        var swipe = world.Stand<SwipeArea>("""
            { "place": "fill", "components": [{ "type": "Canvas" }, { "type": "PointerCatcher" }, { "type": "HitArea" }, { "type": "DragArea" }, { "type": "SwipeArea", "dragArea": "#:DragArea" }] }
            """);
        swipe.SwipedToRight.Add(() => heard += "right");
        swipe.SwipedToLeft.Add(() => heard += "left");
        world.RunTicks(1);
        world.Pointers.Down(0, new Vector2(450, 300));
        // One tick after each move keeps the two apart, as the area needs to see them in different
        // frames.
        foreach (var x in new[] { before, last })
        {
            world.Pointers.Move(0, new Vector2(x, 300));
            world.RunTicks(1);
        }

        // Released where the last move ended, so that letting go adds no distance.
        world.Pointers.Up(0, new Vector2(last, 300));
        world.RunTicks(1);
        Assert.True(expected == heard, $"{why}: {heard}");
    }
}
