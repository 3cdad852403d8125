/*
 * Drives `UnitAIPathFinder` by hand in a small world, without a battle or a unit. Each test builds
 * a floor, and a wall where it needs one, ticks the world once and only then creates the finder.
 * After that it calls `Update` with the present position and goal and reads `Direction`, which it
 * turns into movement itself or checks as it is.
 */
namespace Vortane.Tests.Battle;

public sealed class UnitAIPathFinderTests
{
    private const float Step = 0.03f;

    [Theory]
    [InlineData("a robot", 4, 0.45f)]
    [InlineData("a hero steps over a corner", 8, 0.4f)]
    [InlineData("a crane on its feet", 5, 1.3f)]
    public void GoesRoundAWallWithoutStoppingAtItsCorners(string why, float speed, float radius)
    {
        using var world = new World();
        using var entered = world.Enter();
        new SceneObject(world, "Ground").Add<WalkableGround>().Size = new Vector3(30, 6, 30);
        Add(new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        // Spans x from -6 to 6, so the way round it is about 15 m for a point and longer for a
        // wide body.
        Add(new Vector3(0, 1, 0), new Vector3(12, 2, 1));
        world.Tick(Step);

        var path = new UnitAIPathFinder(world, radius);
        var (at, goal, walked) = (new Vector3(0, 0, -4), new Vector3(0, 0, 4), 0f);
        // The distance grows even when the direction is zero, so a stop at a corner costs as much
        // as a detour, and a finder that gets stuck ends the loop at 40 m.
        while (Vector3.Distance(at, goal) > 0.5f && walked < 40)
        {
            path.Update(at, goal);
            at += path.Direction * speed * Step;
            walked += speed * Step;
            world.Tick(Step);
        }

        Assert.True(walked < 19, $"{why}: walked {walked} m");

        void Add(Vector3 place, Vector3 size) => AddWall(world, place, size);
    }

    [Fact]
    public void SetsOutForAGoalThatStandsStillFromThenOn()
    {
        using var world = new World();
        using var entered = world.Enter();
        new SceneObject(world, "Ground").Add<WalkableGround>().Size = new Vector3(30, 6, 30);
        AddWall(world, new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        world.Tick(Step);

        var path = new UnitAIPathFinder(world, 0.45f);
        // It has just found its own position and may not search again at once.
        var at = new Vector3(0, 0, 1);
        path.Update(at, at);
        Assert.Equal(Vector3.Zero, path.Direction);
        // 20 ticks of 0.03 make 0.6 seconds, in which it must search again although the goal no
        // longer moves.
        for (var i = 0; i < 20; i++)
        {
            path.Update(at, new Vector3(0, 0, 9));
            _ = path.Direction;
            world.Tick(Step);
        }

        Assert.Equal(1, path.Direction.Z, 0.01f);
    }

    /// <summary>It reaches the place where its target was long before it may search for a path again.</summary>
    [Fact]
    public void FollowsAGoalThatRunsWithoutStepsBack()
    {
        using var world = new World();
        using var entered = world.Enter();
        new SceneObject(world, "Ground").Add<WalkableGround>().Size = new Vector3(60, 6, 60);
        AddWall(world, new Vector3(0, -0.5f, 0), new Vector3(60, 1, 60));
        world.Tick(Step);

        var path = new UnitAIPathFinder(world, 0.45f);
        var (at, goal) = (new Vector3(0, 0, -20), new Vector3(0, 0, -16));
        // The walker gains 0.18 - 0.165 = 0.015 m per tick, so 2.5 m of the first 4 remain after
        // 100 ticks: it never arrives and has no reason to turn.
        for (var i = 0; i < 100; i++)
        {
            path.Update(at, goal);
            Assert.True(path.Direction.Z > 0.9f, $"at {at.Z} after {goal.Z}: {path.Direction}");
            at += path.Direction * 6 * Step;
            goal += Vector3.UnitZ * 5.5f * Step;
            world.Tick(Step);
        }
    }

    /// <summary>Robots in a crowd turned back for corners that the others had pushed them past.</summary>
    [Fact]
    public void GoesOnFromWhereItWasPushed()
    {
        using var world = new World();
        using var entered = world.Enter();
        new SceneObject(world, "Ground").Add<WalkableGround>().Size = new Vector3(30, 6, 30);
        AddWall(world, new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        AddWall(world, new Vector3(0, 1, 0), new Vector3(12, 2, 1));
        world.Tick(Step);

        var path = new UnitAIPathFinder(world, 0.45f);
        var goal = new Vector3(0, 0, 4);
        path.Update(new Vector3(5, 0, -3), goal);
        Assert.True(path.Direction is { X: > 0.3f, Z: > 0.3f }, $"to the corner: {path.Direction}");
        // Past the corner at x = 6, with no tick since the last update. The old corner point now
        // lies behind, so a finder that still made for it would give a negative Z.
        path.Update(new Vector3(7.5f, 0, -0.1f), goal);
        Assert.True(path.Direction is { X: < 0, Z: > 0.3f }, $"from there: {path.Direction}");
    }

    private static void AddWall(World world, Vector3 place, Vector3 size)
    {
        var wall = new SceneObject(world, "Wall").Add<BoxCollider>();
        // The position is the centre of the box: a floor 1 m thick at y = -0.5 has its top at 0.
        wall.Transform.Position = place;
        wall.Size = size;
    }
}
