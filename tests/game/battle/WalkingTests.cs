/*
 * Moves plain capsule bodies through the harbour's places to check that walls, walkable ground and
 * path finding agree. Open builds a world from content objects, and AddUnit puts a body into it.
 * Walk only sets a velocity, so a test calls it before each world.Tick, which does the moving.
 * Each test enters the world itself, because Open leaves it again before returning.
 */
namespace Vortane.Tests.Battle;

public sealed class WalkingTests
{
    /// <summary>
    /// In seconds and metres per second: a unit makes up to 0.15 m per tick.
    /// </summary>
    private const float Step = 0.03f, Speed = 5;

    public static TheoryData<string> Places => ["yard", "customs", "office", "overtime", "pier", "late-pier", "maze", "crane-row", "low-tide", "breakwater"];

    /// <summary>
    /// A unit walks from one corner to the next. A wide one may fail to get into a niche, but must always get out
    /// again.
    /// </summary>
    [Theory]
    [InlineData("yard", 0.4f)]
    [InlineData("yard", 1.3f)]
    [InlineData("customs", 0.4f)]
    [InlineData("customs", 1.3f)]
    [InlineData("office", 0.4f)]
    [InlineData("office", 1.3f)]
    [InlineData("overtime", 0.4f)]
    [InlineData("overtime", 1.3f)]
    [InlineData("pier", 0.6f)]
    [InlineData("pier", 1.3f)]
    [InlineData("maze", 0.4f)]
    [InlineData("maze", 0.8f)]
    [InlineData("crane-row", 0.4f)]
    [InlineData("crane-row", 0.8f)]
    [InlineData("late-pier", 1.3f)]
    [InlineData("low-tide", 1.3f)]
    [InlineData("breakwater", 0.8f)]
    [InlineData("breakwater", 1.3f)]
    public void NobodyGetsStuckInAnyPlace(string place, float radius)
    {
        using var world = Open($"harbour/{place}");
        using var entered = world.Enter();
        // A capsule can't be lower than its two round ends: a radius of 0.4 keeps 1.8 m, while 1.3
        // needs 2.6 m.
        var body = AddUnit(world, radius, Math.Max(1.8f, 2 * radius));
        var path = new UnitAIPathFinder(world, radius);
        var way = new WalkPath();
        // The fixed seed repeats the same trips in each run, so a failure can be reproduced.
        var random = new RandomSource(4);
        var misses = 0;
        for (var trip = 0; trip < 100; trip++)
        {
            // Points with no walkable ground within 1 m are skipped, and count neither as a trip
            // nor as a miss.
            if (!world.Paths.Nearest(new Vector3(random.Range(-20f, 20f), 0.3f, random.Range(-20f, 20f)), 1, (int)PathArea.Walking, out var goal))
                continue;
            // This path only serves to measure the way; the unit is steered by its own path
            // finder.
            world.Paths.Find(body.Transform.Position, goal, (int)PathArea.Walking, way, radius);
            // The distance the unit may use up, in metres: the length of the path, a fifth more,
            // and 3 m. A path of 10 m allows 15 m, which is 100 ticks.
            var left = way.Corners.Zip(way.Corners.Skip(1), Vector3.Distance).Sum() * 1.2f + 3;
            for (; left > 0 && Vector3.Distance(body.Transform.Position, goal) > radius + 1; left -= Speed * Step)
            {
                Walk(body, path, goal);
                world.Tick(Step);
            }

            // Only misses in a row count. The next trip starts where the last one ended, so a unit
            // that is really stuck misses six times running, while one that merely couldn't enter
            // a niche soon arrives elsewhere and is back at zero.
            misses = left > 0 ? 0 : misses + 1;
            Assert.True(misses < 6, $"stuck at {body.Transform.Position}, on the way to {goal}");
        }
    }

    /// <summary>Whatever stands as high as a unit's knees has a wall.</summary>
    [Theory, MemberData(nameof(Places))]
    public void NobodyWalksThroughThings(string place)
    {
        using var world = Open($"harbour/{place}");
        using var entered = world.Enter();
        // Takes the corners of visible meshes between 0.4 and 1.5 m high that have walkable ground
        // within 0.3 m beneath them, and keeps those with no collider within 0.3 m. The query runs
        // only when the assertion reads it, so the world must still be entered then.
        var corners = from thing in world.Scenes.All<MeshRenderer>()
                      from corner in thing.SharedMesh?.Vertices ?? []
                      let point = thing.Transform.PointToWorld(corner)
                      where point.Y is > 0.4f and < 1.5f && world.Paths.Nearest(point with { Y = 0 }, 0.3f, (int)PathArea.Walking, out _)
                      where world.Physics.OverlapSphere(point, 0.3f, new Collider[1], hitTriggers: false) == 0
                      select $"{thing} at {point}";
        Assert.Empty(corners);
    }

    /// <summary>Beside a bucket, a crate or a pallet, there was only room for one at a time: robots that met there stood still.</summary>
    [Theory]
    [InlineData("low-tide", 10.5f, 15.5f, 2.5f, 18.2f)]
    [InlineData("maze", 9, 8, 1, 1)]
    [InlineData("maze", -12, 8, -11.5f, -2)]
    [InlineData("maze", 8, -9, 1, -1)]
    public void RobotsThatMeetGetPastEachOther(string place, float eastX, float eastZ, float westX, float westZ)
    {
        using var world = Open($"harbour/{place}");
        using var entered = world.Enter();
        var (east, west) = (new Vector3(eastX, 0, eastZ), new Vector3(westX, 0, westZ));
        // The list is needed: a lazy query would add six new units each time it is read.
        var walkers = Enumerable.Range(0, 6).Select(i =>
        {
            var body = AddUnit(world, 0.45f);
            // Even numbers start in the east, odd ones in the west. The offsets -1, 0 and 1 set
            // the three of a side 1 m apart, just more than their width of 0.9 m.
            body.Transform.Position = (i % 2 == 0 ? east : west) + new Vector3(0, 0, i / 2 - 1);
            return (Body: body, Path: new UnitAIPathFinder(world, 0.45f), Goal: i % 2 == 0 ? west : east);
        }).ToList();
        // All six share these 8 seconds, enough for 40 m at full speed.
        for (var left = 8f; left > 0 && walkers.Count > 0; left -= Step)
        {
            foreach (var (body, path, goal) in walkers)
                Walk(body, path, goal);
            world.Tick(Step);
            // FindAll returns a list of its own, so walkers can be removed inside the loop. Those
            // who arrive are destroyed, or they would stand in the way of the next.
            foreach (var walker in walkers.FindAll(walker => Vector3.Distance(walker.Body.Transform.Position, walker.Goal) < 1.5f))
            {
                walker.Body.SceneObject.Destroy();
                walkers.Remove(walker);
            }
        }

        Assert.Empty(walkers.Select(walker => walker.Body.Transform.Position));
    }

    /// <summary>A hauler pushed against the barrel in Crane Row for up to 25 s, because the gap beside it was 6 cm too narrow.</summary>
    [Theory]
    [InlineData("yard", "yard")]
    [InlineData("customs", "yard")]
    [InlineData("office", "yard")]
    [InlineData("overtime", "yard")]
    [InlineData("pier", "pier")]
    [InlineData("late-pier", "pier")]
    [InlineData("maze", "maze")]
    [InlineData("crane-row", "maze")]
    [InlineData("low-tide", "breakwater")]
    [InlineData("breakwater", "breakwater")]
    public void HaulersGetPastEachBarrel(string place, string props)
    {
        using var world = Open($"harbour/{place}", $"battle/props/{props}");
        using var entered = world.Enter();
        var body = AddUnit(world, 0.8f, 2.3f);
        foreach (var barrel in world.Scenes.All<PathObstacle>())
        {
            for (var turn = 0; turn < 360; turn += 45)
            {
                // A turn of 0 starts 2 m from the barrel along Z and ends 2 m behind it; 180 goes
                // the same line backwards.
                var way = Vector3.Transform(Vector3.UnitZ * 2, Angles.FromEuler(new Vector3(0, turn, 0)));
                var (start, goal) = (barrel.Transform.Position + way, barrel.Transform.Position - way);
                // Directions with an end off the walkable ground are left out. Otherwise both ends
                // move to the walkable point that was found.
                if (!world.Paths.Nearest(start, 0.3f, (int)PathArea.Walking, out start) || !world.Paths.Nearest(goal, 0.3f, (int)PathArea.Walking, out goal))
                    continue;
                body.Transform.Position = start;
                var path = new UnitAIPathFinder(world, 0.8f);
                // The barrel is about 2 m from the goal, so a unit within 1.8 m has got past it.
                for (var left = 8f; Vector3.Distance(body.Transform.Position, goal) > 1.8f; left -= Step)
                {
                    Assert.True(left > 0, $"stuck at {body.Transform.Position}, on the way from {start} to {goal}");
                    Walk(body, path, goal);
                    world.Tick(Step);
                }
            }
        }
    }

    /// <summary>A leap ends where it was aimed, which may be inside the edge itself: the unit has to get out again.</summary>
    [Theory]
    [InlineData("yard")]
    [InlineData("pier")]
    [InlineData("maze")]
    [InlineData("breakwater")]
    public void WhoLeapsIntoTheEdgeComesBack(string place)
    {
        using var world = Open($"harbour/{place}");
        using var entered = world.Enter();
        var leapers = new List<Body>();
        for (var turn = 0; turn < 360; turn += 9)
        {
            var way = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(new Vector3(0, turn, 0)));
            // From the last position on this way where a unit can stand.
            var reach = 30f;
            // Comes inwards in steps of half a metre. Nothing else ends the loop, so a place needs
            // walkable ground on each of these lines.
            while (!world.Paths.Nearest(way * reach, 0.3f, (int)PathArea.Walking, out _))
                reach -= 0.5f;
            var body = AddUnit(world, 0.4f);
            // Walkable ground was found within 0.3 m of the reach, so 0.7 m further out is beyond
            // it.
            body.Transform.Position = way * (reach + 0.7f) + new Vector3(0, 0.1f, 0);
            leapers.Add(body);
        }

        // Nobody steers during these 0.9 seconds: only the physics can bring the units back.
        for (var i = 0; i < 30; i++)
            world.Tick(Step);
        Assert.All(leapers, body => Assert.True(world.Paths.Nearest(body.Transform.Position with { Y = 0 }, 1, (int)PathArea.Walking, out _), $"one lies at {body.Transform.Position}"));
    }

    /// <summary>Paths are for robots, who are wider than heroes: an ally bot that is pushed behind something may not find its way out.</summary>
    [Theory, MemberData(nameof(Places))]
    public void WhereHeroesFitThereIsAPath(string place)
    {
        using var world = Open($"harbour/{place}");
        using var entered = world.Enter();
        var found = new Collider[1];
        for (var x = -22f; x <= 22; x += 0.2f)
        {
            for (var z = -22f; z <= 22; z += 0.2f)
            {
                var at = new Vector3(x, 0, z);
                var isNear = world.Paths.Nearest(at, 2, (int)PathArea.Walking, out var path);
                // Passes where no path is within 2 m, which is outside of the place, where one is
                // nearer than 1 m, or where no hero fits. Fits comes last because it costs up to
                // three physics queries.
                Assert.True(!isNear || Vector3.Distance(at, path with { Y = 0 }) < 1 || !Fits(at), $"A hero fits at {at}.");
            }
        }

        // Three spheres stand in for a hero's body and cover it from 0.05 to 1.8 m. Only walls
        // count, and the buffer is shared because just the number of hits matters.
        bool Fits(Vector3 at) => new[] { 0.45f, 0.9f, 1.4f }.All(height => world.Physics.OverlapSphere(at + new Vector3(0, height, 0), 0.4f, found, BattleLayers.Walls) == 0);
    }

    /// <summary>
    /// The caller owns the world and has to dispose it. One tick has already passed when it is
    /// returned.
    /// </summary>
    private static World Open(params string[] objects)
    {
        var world = new World(new WorldSettings { Content = GameContent.All });
        using var entered = world.Enter();
        BattleLayers.Apply(world.Physics);
        foreach (var address in objects)
            world.Copy(world.Content.LoadNow<SceneObject>(address));
        world.Tick(Step);
        return world;
    }

    private static Body AddUnit(World world, float radius, float height = 1.8f)
    {
        // The centre is raised by half the height, so the position of the unit is at its feet.
        var capsule = new SceneObject(world, "Unit") { Layer = BattleLayers.Units }.Add<CapsuleCollider>();
        (capsule.Radius, capsule.Height, capsule.Center) = (radius, height, new Vector3(0, height / 2, 0));
        return (Body)capsule.SceneObject.Add(new Body { Frozen = BodyAxes.Turn });
    }

    private static void Walk(Body body, UnitAIPathFinder path, Vector3 goal)
    {
        path.Update(body.Transform.Position, goal);
        // Keeps the vertical speed, or falling would start anew with each step. The horizontal
        // speed is replaced, so a push from another body doesn't last.
        body.Velocity = path.Direction * Speed + new Vector3(0, body.Velocity.Y, 0);
    }
}
