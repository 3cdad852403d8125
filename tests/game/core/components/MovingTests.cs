/*
 * Checks components that place or turn an object: position looked up from rotation, turning by a
 * drag, moving by velocity and a fixed rotation on a child. Each test stands an object up from
 * JSON, sets its input, ticks the world by a given time and compares the transform. The
 * comparisons with computed angles and places allow a small tolerance.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class MovingTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The expected places fit a blend of the two nearest states, weighted by the inverse square of
    /// the angle. At 22.5 degrees the distances are 22.5 and 67.5, so the weights are 9 to 1 and X
    /// is 1. At 170 they are 10 and 80, so 64 to 1 and X is about 19.85.
    /// </summary>
    [Theory]
    [InlineData("just as a state says", 0, "Self", 0)]
    [InlineData("half-way", 45, "Self", 5)]
    [InlineData("a quarter, by squares a tenth", 22.5f, "Self", 1)]
    [InlineData("beyond the last but one", 170, "Self", 19.85f)]
    [InlineData("in the world the parent's turn counts", 0, "World", 10)]
    public void PlaceFollowsRotation(string why, float yaw, string space, float expected)
    {
        var parent = new SceneObject(_world, "parent");
        // With a local yaw of 0 this turn gives a world yaw of 90, which picks the state at X 10
        // when rotationSpace is "World".
        parent.Transform.EulerAngles = new Vector3(0, 90, 0);
        var moved = _world.Stand<PositionByRotationComponent>($$"""
            { "components": [ { "type": "PositionByRotationComponent", "positionSpace": "Self", "rotationSpace": "{{space}}", "states": [
                { "rotation": [0, 0, 0], "position": [0, 0, 0] }, { "rotation": [0, 90, 0], "position": [10, 0, 0] }, { "rotation": [0, 180, 0], "position": [20, 0, 0] } ] } ] }
            """);
        moved.SceneObject.SetParent(parent, keepWorld: false);
        moved.Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
        _world.Tick(0.1f);
        Assert.True(MathF.Abs(moved.Transform.LocalPosition.X - expected) < 0.2f, $"{why}: {moved.Transform.LocalPosition}");
    }

    /// <summary>
    /// Without states the object keeps its own X of 3. Two states with equal rotation give the
    /// first one's place, not a mean of 8 or a division by zero.
    /// </summary>
    [Theory]
    [InlineData("""[]""", 3)]
    [InlineData("""[ { "position": [7, 0, 0] } ]""", 7)]
    [InlineData("""[ { "position": [7, 0, 0] }, { "position": [9, 0, 0] } ]""", 7)]
    public void PlaceIsSoundWithoutTwoDifferentStates(string states, float expected)
    {
        var moved = _world.Stand<PositionByRotationComponent>($$"""{ "position": [3, 0, 0], "components": [ { "type": "PositionByRotationComponent", "states": {{states}} } ] }""");
        _world.Tick(0.1f);
        Assert.Equal(expected, moved.Transform.Position.X);
    }

    [Fact]
    public void DragTurnsOnceAndVelocityFollowsTheFacing()
    {
        var turned = _world.Stand<RotateByDeltaComponent>("""
            { "components": [ { "type": "RotateByDeltaComponent", "degreesPerInch": 45 }, { "type": "MoveByVelocityComponent", "velocity": [0, 2] } ],
              "children": [ { "name": "Label", "components": [ { "type": "OverrideRotationComponent", "rotation": [0, 10, 0] } ] } ] }
            """);
        turned.DeltaRotation = new Vector2(2, 5);
        _world.Tick(0.25f);
        // X of 2 times 45 degrees gives a yaw of 90, and the Y of 5 leaves no trace. The turn
        // precedes the move within the tick, so 2 units a second for 0.25 seconds lead 0.5 along
        // X.
        Assert.Equal(new Vector3(0, 90, 0), turned.Transform.EulerAngles, (a, b) => Vector3.Distance(a, b) < 0.01f);
        Assert.True(Vector3.Distance(new Vector3(0.5f, 0, 0), turned.Transform.Position) < 1e-4f);
        _world.Tick(0.25f);
        // Another 0.5 along the same axis shows that the drag was used up in the first tick.
        Assert.True(Vector3.Distance(new Vector3(1, 0, 0), turned.Transform.Position) < 1e-4f);
        Assert.True(MathF.Abs(turned.Transform.Child(0).EulerAngles.Y - 10) < 0.01f);
    }
}
