/*
 * Checks the paths found over ground that is laid out in code with boxes, ramps, obstacles and
 * reserved areas. Most tests call Lay, place their objects and then use Find, which writes into
 * the one shared _path that Length and the corner checks read. Moved or new solid objects need
 * Settle before they count, whereas obstacles and areas act on the next question. Two tests also
 * send a body along the corners, to show that the way can really be walked.
 */
namespace Engine.Tests;

public sealed class PathTests : IDisposable
{
    private readonly Ground _ground = new();
    private readonly WalkPath _path = new();

    private Paths Paths => _ground.World.Paths;

    public void Dispose() => _ground.Dispose();

    /// <summary>A floor of 20 by 20 m, seen from its middle.</summary>
    private void Lay()
    {
        _ground.Floor();
        new SceneObject(_ground.World, "ground").Add(Authored.New<WalkableGround>(("size", new Vector3(20, 12, 20))));
    }

    /// <summary>
    /// The default of -1 sets every bit and so allows all areas. Each call replaces the corners of
    /// the one before, so Length must be read before the next Find.
    /// </summary>
    private PathResult Find(Vector3 from, Vector3 to, int areas = -1) => Paths.Find(from, to, areas, _path);

    /// <summary>Solid objects count once they have stood still for a moment.</summary>
    private void Settle() => _ground.Run(8);

    /// <summary>
    /// Height is left out, because a unit standing on a curb is a little above the corner it has
    /// reached.
    /// </summary>
    private static float Away(Vector3 corner, Body unit) => ((corner - unit.Transform.Position) with { Y = 0 }).Length();

    /// <summary>
    /// Pairs each corner with the next and adds up the distances, which gives 0 for fewer than two
    /// corners.
    /// </summary>
    private float Length => _path.Corners.Zip(_path.Corners.Skip(1), Vector3.Distance).Sum();

    [Fact]
    public void OpenGroundIsCrossedInOneLineAndAWallGoneAround()
    {
        Lay();
        var (from, to) = (new Vector3(-5, 0, -5), new Vector3(5, 0, 6));
        Assert.Equal(PathResult.Complete, Find(from, to));
        Assert.Equal([from, to], _path.Corners);

        var wall = _ground.Box(Vector3.UnitY, new(10, 2, 1));
        Settle();
        Assert.Equal(PathResult.Complete, Find(from, to));
        Assert.True(_path.Corners.Count > 2 && _path.Corners[0] == from && _path.Corners[^1] == to);
        // The straight line measures 14.9 m, and the way round the end of the wall adds about 3 m.
        Assert.InRange(Length, 17, 18);
        // A walker that follows the corners never gets stuck.
        var unit = _ground.Unit(from);
        foreach (var corner in _path.Corners)
        {
            for (var i = 0; i < 200 && (corner - unit.Transform.Position).Length() > 0.1f; i++)
                _ground.Walk(unit, (corner - unit.Transform.Position).Normalized() * 3, 1);
            Ground.Near(corner, unit.Transform.Position, "arrives", 0.11f);
        }

        // With the wall gone the straight line must come back, so ground that was closed has to be
        // opened again.
        wall.SceneObject.Destroy();
        Settle();
        Find(from, to);
        Assert.Equal([from, to], _path.Corners);
    }

    [Fact]
    public void ObstacleClosesItsPlaceWhileItIsOn()
    {
        Lay();
        // A room with one door.
        _ground.Box(new(0, 1, 3), new(6, 2, 0.4f));
        _ground.Box(new(-3, 1, 0), new(0.4f, 2, 6));
        _ground.Box(new(3, 1, 0), new(0.4f, 2, 6));
        _ground.Box(new(-2, 1, -3), new(2.4f, 2, 0.4f));
        _ground.Box(new(2, 1, -3), new(2.4f, 2, 0.4f));
        // The door is 1.6 m wide, from -0.8 to 0.8, and the barrel of 1.2 m leaves only 0.2 m on
        // either side.
        var barrel = _ground.Capsule(new(0, 1, -3), 0.6f, 2, layer: 21);
        var obstacle = barrel.SceneObject.Add<PathObstacle>();
        var (outside, inside) = (new Vector3(0, 0, -7), new Vector3(0, 0, 1));

        Assert.Equal(PathResult.Partial, Find(outside, inside));
        Assert.InRange(Vector3.Distance(_path.Corners[^1], inside), 2, 5);
        // Rules out that the way is only partial because the ground inside has vanished; it is
        // there but can't be reached.
        Assert.True(Paths.Nearest(inside, 0.1f, -1, out _), "the room is still there");
        // There is no Settle from here on: switching, moving or deactivating the obstacle must
        // show in the very next Find.
        obstacle.SwitchedOn = false;
        Assert.Equal(PathResult.Complete, Find(outside, inside));
        obstacle.SwitchedOn = true;
        Assert.Equal(PathResult.Partial, Find(outside, inside));
        barrel.Transform.Position = new(0, 1, -6);
        Assert.Equal(PathResult.Complete, Find(outside, inside));
        barrel.Transform.Position = new(0, 1, -3);
        Assert.Equal(PathResult.Partial, Find(outside, inside));
        barrel.SceneObject.Active = false;
        Assert.Equal(PathResult.Complete, Find(outside, inside));
    }

    [Theory]
    [InlineData("on the ground", 3, 0, 3, 0.1f, -1, true, 3, 0, 3)]
    [InlineData("above it", 3, 0.5f, 3, 0.6f, -1, true, 3, 0, 3)]
    [InlineData("too high", 3, 0.5f, 3, 0.4f, -1, false, 0, 0, 0)]
    [InlineData("far outside", 14, 0, 3, 20, -1, true, 10, 0, 3)]
    [InlineData("inside a block", -4.9f, 0, 0, 2, -1, true, -3.6f, 0, 0)]
    [InlineData("the roof of a block is no ground", -5, 2, 0, 1, -1, false, 0, 0, 0)]
    [InlineData("reserved ground, all areas", 5, 0, -5, 0.2f, -1, true, 5, 0, -5)]
    [InlineData("reserved ground, for AI", 5, 0, -5, 0.2f, 1, false, 0, 0, 0)]
    [InlineData("reserved ground, for its own", 5, 0, -5, 0.2f, 4, true, 5, 0, -5)]
    public void NearestWalkablePoint(string why, float x, float y, float z, float radius, int areas, bool isFound, float nearX, float nearY, float nearZ)
    {
        Lay();
        // The block spans x from -6 to -4, and walkable ground begins about 0.4 m beside it. That
        // is why a point at -4.9 is led to -3.6.
        _ground.Box(new(-5, 1, 0), new(2, 2, 6));
        var area = new SceneObject(_ground.World, "area");
        area.Transform.Position = new(5, 0, -5);
        // Ground inside this area answers only to masks that contain the bit 4, so 4 and -1 find
        // it and 1 does not.
        area.Add(Authored.New<PathArea>(("areas", 4u), ("size", new Vector3(4, 2, 4))));

        // When nothing is found, the point asked for comes back unchanged, and the check below
        // counts on that.
        Assert.True(isFound == Paths.Nearest(new(x, y, z), radius, areas, out var found), $"{why}: {found}");
        // Patches end where the walker no longer fits, plus or minus half a patch.
        Ground.Near(isFound ? new(nearX, nearY, nearZ) : new(x, y, z), found, why, isFound && x != nearX ? 0.25f : 1e-3f);
    }

    [Fact]
    public void LeadsUpARampOverAndUnderAPlatformButUpNoLedge()
    {
        Lay();
        // The slab is 0.3 m thick around 2.85, so its top is at 3 m and 2.7 m stay free below.
        _ground.Box(new(6, 2.85f, 0), new(6, 0.3f, 6));
        var (below, above) = (new Vector3(6, 0, 0), new Vector3(6, 3, 0));
        Assert.Equal(PathResult.Complete, Find(new(-8, 0, 0), below));
        Assert.False(Paths.Nearest(above, 1, -1, out _), "nobody gets up there");

        // 7 m long, from the ground to 3 m.
        var angle = MathF.Atan2(3, 7);
        // The middle is lowered by half the thickness, measured along the vertical, so that the
        // upper face and not the core runs from the ground at x = -4 to 3 m at x = 3.
        var ramp = _ground.Box(new(-0.5f, 1.5f - 0.15f / MathF.Cos(angle), 0), new(7 / MathF.Cos(angle), 0.3f, 2), new(0, 0, angle * 180 / MathF.PI));
        Settle();
        Assert.Equal(PathResult.Complete, Find(new(6, 0, 5), above));
        // Roughly 11.2 m to the foot of the ramp, 7.6 m up the slope and 3 m across the platform,
        // or 21.8 m in all.
        Assert.InRange(Length, 18, 24);
        Assert.Equal(PathResult.Complete, Find(new(-8, 0, 0), below));
        // The same spot on the plan now has ground on two levels. A way to the lower one must stay
        // at height 0 and not climb the ramp.
        Assert.All(_path.Corners, corner => Assert.Equal(0, corner.Y, 1e-2f));
        Assert.True(Paths.Nearest(new(-0.5f, 1.5f, 0.3f), 0.05f, -1, out var onRamp), "the slope is ground all over");
        Ground.Near(new(-0.5f, 1.5f, 0.3f), onRamp, "on the slope", 0.05f);
        // A trigger carries nobody, so the platform is out of reach again.
        ramp.IsTrigger = true;
        Settle();
        Assert.Equal(PathResult.None, Find(new(6, 0, 5), above));
    }

    [Fact]
    public void AiKeepsOffGroundThatIsNotItsOwn()
    {
        Lay();
        var area = new SceneObject(_ground.World, "grass");
        var reserved = Authored.New<PathArea>(("areas", 2u), ("size", new Vector3(10, 2, 2)));
        area.Add(reserved);
        Assert.Equal(PathResult.Complete, Find(new(0, 0, -5), new(0, 0, 5)));
        Assert.Equal(2, _path.Corners.Count);
        Assert.Equal(PathResult.Complete, Find(new(0, 0, -5), new(0, 0, 5), areas: 1));
        // Straight across it is 10 m. Going round the end of the 10 m strip takes more than 14.
        Assert.True(_path.Corners.Count > 2 && Length > 13);
        reserved.SwitchedOn = false;
        Find(new(0, 0, -5), new(0, 0, 5), areas: 1);
        Assert.Equal(2, _path.Corners.Count);
    }

    [Fact]
    public void WhatRollsThroughTheMapCountsWhereItHasStopped()
    {
        Lay();
        // Asked once before the cart exists, so that the cart comes into a map already in use.
        Find(new(0, 0, -5), new(0, 0, 5));
        var cart = _ground.Box(new(-5, 1, 0), new(3, 2, 2));
        for (var i = 0; i < 50; i++)
        {
            cart.Transform.Position += new Vector3(0.1f, 0, 0);
            _ground.Run(1);
            Find(new(0, 0, -5), new(0, 0, 5));
            // The cart is 3 m wide and reaches the line x = 0 when its middle passes -1.5, so in
            // the last steps it stands across the way and still must not count.
            Assert.Equal(2, _path.Corners.Count);
        }

        Settle();
        Find(new(0, 0, -5), new(0, 0, 5));
        Assert.True(_path.Corners.Count > 2);
    }

    [Theory]
    [InlineData("as wide as the ground is laid for", 0.45f, 11.7f)]
    [InlineData("a wide one keeps off the corners", 0.8f, 13)]
    [InlineData("a giant takes the wide gate", 1.3f, 28.1f)]
    public void EverybodyGetsAWayThatHeFitsThrough(string why, float radius, float length)
    {
        Lay();
        // Two gates, 2 and 4 m wide.
        _ground.Box(new(-6, 1, 0), new(8, 2, 1));
        // The gates lie at x from -2 to 0 and from 5 to 9. A radius of 1.3 needs 2.6 m and has to
        // take the far one, which makes the way more than twice as long.
        _ground.Box(new(2.5f, 1, 0), new(5, 2, 1));
        _ground.Box(new(9.5f, 1, 0), new(1, 2, 1));
        // Flush ground and a low curb are no walls.
        _ground.Box(new(-1, -0.5f, 0), new(2, 1, 3));
        // The top of the curb is 0.1 m above the floor, right behind the wide gate, so only the
        // giant has to cross it.
        _ground.Box(new(7, 0, 2), new(4, 0.2f, 0.5f));
        Settle();
        var (from, to) = (new Vector3(-6, 0, -2.5f), new Vector3(-6, 0, 2.5f));
        Assert.Equal(PathResult.Complete, Paths.Find(from, to, 1, _path, radius));
        Assert.Equal(length, Length, 0.5f);

        // A capsule can't be lower than its two round ends, so the radius of 1.3 makes it 2.6 m
        // high and the others keep 1.8.
        var walker = _ground.Capsule(from, radius, Math.Max(1.8f, 2 * radius));
        // Puts the origin at the feet, which is where the corners of a path lie.
        walker.Center = new(0, walker.Height / 2, 0);
        var unit = (Body)walker.SceneObject.Add(new Body { Frozen = BodyAxes.Turn });
        foreach (var corner in _path.Corners)
        {
            for (var i = 0; i < 300 && Away(corner, unit) > 0.1f; i++)
                _ground.Walk(unit, (corner - unit.Transform.Position).Normalized() * 5, 1);
            Assert.True(Away(corner, unit) <= 0.1f, $"{why}: stuck at {unit.Transform.Position} on the way to {corner}");
        }
    }

    [Fact]
    public void WithoutGroundThereIsNoWay()
    {
        Assert.Equal(PathResult.None, Find(Vector3.Zero, Vector3.One));
        Assert.False(Paths.Nearest(Vector3.One, 5, -1, out var found));
        // A failed search hands back the point that was asked for.
        Assert.Equal(Vector3.One, found);
        Lay();
        // The floor ends 10 m from its middle, so a target at 50 m has no ground and gives None,
        // not a partial way.
        Assert.Equal(PathResult.None, Find(Vector3.Zero, new(0, 0, 50)));
        Assert.Empty(_path.Corners);
    }

    [Fact]
    public void AskingAllocatesNothing()
    {
        Lay();
        _ground.Box(Vector3.UnitY, new(10, 2, 1));
        // Three rounds beforehand let buffers grow and code be compiled, so that only the lasting
        // cost is measured.
        for (var i = 0; i < 3; i++)
            Ask();
        Allocations.AssertNone(Ask);

        void Ask()
        {
            for (var x = -8; x <= 8; x++)
            {
                Find(new(x, 0, -5), new(-x, 0, 5), 1);
                Paths.Nearest(new(x, 0, 0), 2, -1, out _);
            }
        }
    }
}
