/*
 * Checks rays, swept spheres and overlap queries against distances worked out by hand, and against
 * a plain test of each collider in turn. Most tests place shapes through Ground and query at once,
 * without a tick, so they also require that queries see the current state of the scene. Hits go
 * into buffers owned by the caller; the shared one has 16 places and is overwritten by each query,
 * and only the returned count tells how much of it is valid.
 */
namespace Engine.Tests;

public sealed class QueryTests : IDisposable
{
    private readonly Ground _ground = new();
    private readonly RayHit[] _hits = new RayHit[16];

    private Physics Physics => _ground.Physics;

    public void Dispose() => _ground.Dispose();

    /// <summary>Each shape stands 10 ahead of the origin.</summary>
    private Collider Shape(string shape) => shape switch
    {
        "box" => _ground.Box(new(0, 0, 10), new(2, 4, 2)),
        "turned box" => _ground.Box(new(0, 0, 10), new(2, 4, 2), new(0, 45, 0)),
        "ball" => _ground.Ball(new(0, 0, 10), 1),
        "capsule" => _ground.Capsule(new(0, 0, 10), 1, 4),
        "lying capsule" => _ground.Capsule(new(0, 0, 10), 1, 4, new(90, 0, 0)),
        _ => throw new ArgumentException(shape),
    };

    /// <summary>
    /// A distance of -1 means a miss, and a radius of 0 asks for a ray. A ball of 0.5 at x = 1.1
    /// passes the box edge at 0.1, so it touches at 9 - sqrt(0.25 - 0.01) = 8.5101. At 0.3 beyond
    /// both edges it meets the corner at 9 - sqrt(0.25 - 0.18) = 8.73542, and at 0.4 beyond both it
    /// misses, since 0.32 &gt; 0.25. The capsule's caps are centred 1 above and below its middle.
    /// </summary>
    [Theory]
    [InlineData("box", 0, 0, 0, 9)]
    [InlineData("box", 0.9f, 0, 0, 9)]
    [InlineData("box", 1.1f, 0, 0, -1)]
    [InlineData("box", 1.1f, 0, 0.5f, 8.51010f)]
    [InlineData("box", 1.3f, 2.3f, 0.5f, 8.73542f)]
    [InlineData("box", 1.4f, 2.4f, 0.5f, -1)]
    [InlineData("turned box", 0, 0, 0, 8.58579f)]
    [InlineData("turned box", 0.5f, 0, 0, 9.08579f)]
    [InlineData("turned box", 0, 0, 0.5f, 8.08579f)]
    [InlineData("ball", 0, 0, 0, 9)]
    [InlineData("ball", 0.6f, 0, 0, 9.2f)]
    [InlineData("ball", 1.2f, 0, 0.5f, 9.1f)]
    [InlineData("ball", 1.01f, 0, 0, -1)]
    [InlineData("capsule", 0, 0.9f, 0, 9)]
    [InlineData("capsule", 0, 1.6f, 0, 9.2f)]
    [InlineData("capsule", 0.6f, 1.8f, 0.5f, 8.88197f)]
    [InlineData("lying capsule", 0, 0, 0, 8)]
    [InlineData("lying capsule", 0.6f, 0, 0, 8.2f)]
    public void MeetsTheExactSurface(string shape, float x, float y, float radius, float distance)
    {
        var collider = Shape(shape);
        RayHit hit;
        // The direction has length 3 on purpose of the check: distances must still come back in
        // world units, not in multiples of it.
        var met = radius > 0
            ? Physics.SweepSphere(new(x, y, 0), radius, Vector3.UnitZ * 3, 20, out hit)
            : Physics.Ray(new(x, y, 0), Vector3.UnitZ * 3, 20, out hit);
        Assert.Equal(distance >= 0, met);
        if (!met)
            return;
        Assert.Same(collider, hit.Collider);
        Assert.Equal(distance, hit.Distance, 1e-3f);
        // At the hit, the ball's centre is at the travelled distance, and the contact point lies
        // one radius from it against the normal. For a ray both are the same point.
        Ground.Near(new Vector3(x, y, distance) - hit.Normal * radius, hit.Point, "touches where the ball does");
        Assert.Equal(1, hit.Normal.Length(), 1e-3f);
        Assert.True(hit.Normal.Z < 0, "the normal leads out");
        Assert.False(Physics.Ray(new(x, y, 0), Vector3.UnitZ, distance - 0.01f, out _), "out of reach");
    }

    /// <summary>
    /// The box reaches from z = 9 to 11. A ball of 0.3 at 8.9 already touches it, while at 8.5 it
    /// is 0.2 short. The single queries and RayAll leave out what they start in; only SweepAll
    /// reports it, even with length 0.
    /// </summary>
    [Theory]
    [InlineData("ray from inside", false, 0, 10, 5, 0)]
    [InlineData("sweep from inside", false, 0.3f, 10, 5, 0)]
    [InlineData("sweep that touches at its start", false, 0.3f, 8.9f, 5, 0)]
    [InlineData("ray without length", false, 0, 10, 0, 0)]
    [InlineData("sweep without length", false, 0.3f, 10, 0, 0)]
    [InlineData("all from inside", true, 0.3f, 10, 5, 1)]
    [InlineData("all, touching at the start", true, 0.3f, 8.9f, 5, 1)]
    [InlineData("all without length", true, 0.3f, 10, 0, 1)]
    [InlineData("all without length, apart", true, 0.3f, 8.5f, 0, 0)]
    [InlineData("all rays from inside", true, 0, 10, 5, 0)]
    public void OverlapAtTheStart(string why, bool all, float radius, float z, float length, int hits)
    {
        var wall = Shape("box");
        var origin = new Vector3(0.5f, 0, z);
        var count = (all, radius > 0) switch
        {
            (false, false) => Physics.Ray(origin, Vector3.UnitZ, length, out _hits[0]) ? 1 : 0,
            (false, true) => Physics.SweepSphere(origin, radius, Vector3.UnitZ, length, out _hits[0]) ? 1 : 0,
            (true, false) => Physics.RayAll(origin, Vector3.UnitZ, length, _hits),
            (true, true) => Physics.SweepAll(origin, radius, Vector3.UnitZ, length, _hits),
        };
        Assert.True(hits == count, $"{why}: {count}");
        if (hits == 0)
            return;
        Assert.Same(wall, _hits[0].Collider);
        Assert.Equal(0, _hits[0].Distance);
        // From inside, at x = 0.5 and z = 10, the side at x = 1 is 0.5 away and the front and back
        // are 1 away, so the side wins.
        Ground.Near(z < 9 ? new(0.5f, 0, 9) : new(1, 0, 10), _hits[0].Point, "the nearest point of the wall");
    }

    [Fact]
    public void BulletThatFliesStepByStepHitsEachThingOnce()
    {
        _ground.Box(new(0, 0, 3), Vector3.One);
        _ground.Ball(new(0, 0, 6), 0.5f);
        var hits = 0;
        // The pieces join exactly on the front surfaces at 2.5 and 5.5. A hit there must count for
        // one of the two neighbouring pieces, not for both or neither, and pieces that start
        // inside must add nothing.
        for (var step = 0; step < 20; step++)
            hits += Physics.RayAll(new(0, 0, step * 0.5f), Vector3.UnitZ, 0.5f, _hits);
        Assert.Equal(2, hits);
    }

    [Fact]
    public void NearestComesFirstAndExcessIsDropped()
    {
        var far = _ground.Ball(new(0, 0, 30), 1);
        // A second collider on the same object is a hit of its own. With radius 2 its front is at
        // 28, before that of the first at 29.
        var twin = far.SceneObject.Add<SphereCollider>();
        twin.Radius = 2;
        var near = _ground.Box(new(0, 0, 5), Vector3.One);
        var around = _ground.Ball(Vector3.Zero, 3);
        var beside = _ground.Ball(new(0, 1, 0), 0.6f);

        // The start ball overlaps both around and beside, so both have distance 0, and the one it
        // lies deeper in is expected first. With less room the farthest are dropped, whatever
        // order they were created in.
        Collider[] All(int room) => [.. _hits.AsSpan(0, Physics.SweepAll(new(0, 0, 0.1f), 0.5f, Vector3.UnitZ, float.PositiveInfinity, _hits.AsSpan(0, room))).ToArray().Select(hit => hit.Collider)];
        Assert.Equal([around, beside, near, twin, far], All(16));
        Assert.Equal([around, beside, near], All(3));
        Assert.Equal([around], All(1));

        var found = new Collider[8];
        // The near box begins at 4.5, just within the radius of 4.6. With room for one, the result
        // is 1: the count says what was written, not what was there.
        Assert.Equal(3, Physics.OverlapSphere(Vector3.Zero, 4.6f, found));
        Assert.Equal([around, beside, near], found[..3]);
        Assert.Equal(1, Physics.OverlapSphere(Vector3.Zero, 4.6f, found.AsSpan(0, 1)));
    }

    /// <summary>
    /// Bit n of the mask stands for layer n: 4 is layer 2, 0x2600001 is layers 0, 21, 22 and 25,
    /// and 0x600000 is 21 and 22. No mask at all means the default, which differs from a mask of 0.
    /// </summary>
    [Theory]
    [InlineData("all but layer 2 by default", 0, false, null, true, true)]
    [InlineData("layer 2 is left out", 2, false, null, true, false)]
    [InlineData("unless it is asked for", 2, false, 4u, true, true)]
    [InlineData("bullets see what they may hit", 25, false, 0x2600001u, true, true)]
    [InlineData("and nothing else", 9, false, 0x2600001u, true, false)]
    [InlineData("triggers count", 21, true, 0x600000u, true, true)]
    [InlineData("unless they are left out", 21, true, 0x600000u, false, false)]
    [InlineData("an empty mask sees nothing", 0, false, 0u, true, false)]
    public void SeesByLayerAndKind(string why, int layer, bool isTrigger, uint? bits, bool hitTriggers, bool seen)
    {
        var box = _ground.Box(new(0, 0, 5), Vector3.One, layer: layer);
        box.IsTrigger = isTrigger;
        LayerMask? mask = bits is { } some ? new(some) : null;
        var found = new Collider[1];
        Assert.True(seen == Physics.Ray(Vector3.Zero, Vector3.UnitZ, 9, out _, mask, hitTriggers), why);
        Assert.True(seen == Physics.SweepSphere(Vector3.Zero, 0.1f, Vector3.UnitZ, 9, out _, mask, hitTriggers), why);
        Assert.True(seen == Physics.OverlapSphere(box.Transform.Position, 0.1f, found, mask, hitTriggers) > 0, why);
        Assert.True(seen == Physics.OverlapBox(box.Transform.Position, new(0.1f), Quaternion.Identity, found, mask, hitTriggers) > 0, why);
    }

    /// <summary>
    /// The query box has half sizes of 0.5, 1 and 0.5. At z = 8.3 it ends at 8.8, short of the box
    /// at 9, but turned by 45 degrees its edge reaches 8.3 + 0.707 = 9.007. The cases that miss
    /// pass close to a rounded or slanted side, where a comparison of bounding boxes would wrongly
    /// report an overlap.
    /// </summary>
    [Theory]
    [InlineData("ball", 0, 8.6f, 0, true)]
    [InlineData("ball", 1, 8.6f, 0, false)]
    [InlineData("capsule", 0, 8.6f, 0, true)]
    [InlineData("capsule", 1.45f, 8.6f, 0, false)]
    [InlineData("box", 0, 8.3f, 0, false)]
    [InlineData("box", 0, 8.3f, 45, true)]
    [InlineData("turned box", 0, 8.2f, 0, true)]
    [InlineData("turned box", 0.7f, 8.2f, 0, false)]
    public void BoxOverlapsByItsTurnedShape(string shape, float x, float z, float yaw, bool overlaps)
    {
        Shape(shape);
        var turn = Angles.FromEuler(new(0, yaw, 0));
        Assert.Equal(overlaps, Physics.OverlapBox(new(x, 0, z), new(0.5f, 1, 0.5f), turn, new Collider[1]) == 1);
    }

    [Fact]
    public void SeesPosesSizesAndFlagsAsTheyAreNow()
    {
        var parent = new SceneObject(_ground.World, "parent");
        var ball = _ground.Ball(new(0, 0, 5), 1);
        ball.SceneObject.SetParent(parent, keepWorld: true);
        bool Sees(float z) => Physics.OverlapSphere(new(0, 0, z), 0.1f, new Collider[1]) == 1;

        Assert.True(Sees(5));
        parent.Transform.Position = new(0, 0, 100);
        Assert.True(Sees(105) && !Sees(5), "moved with its parent");
        parent.Transform.LocalScale = new(3);
        // The local offset of 5 and the radius of 1 both triple: the ball is at 115 and reaches
        // 118, so 117 is inside and 105 is not.
        Assert.True(Sees(117) && !Sees(105), "grew with its parent");
        ball.Radius = 0.1f;
        Assert.False(Sees(117), "shrunk");
        // The centre offset cancels the local position of 5, so the ball sits at the parent's 100,
        // with a radius of 0.1 * 3.
        ball.Center = new(0, 0, -5);
        Assert.True(Sees(100), "its centre moved");
        parent.Active = false;
        Assert.False(Sees(100), "deactivated");
        parent.Active = true;
        Assert.True(Sees(100), "activated");
        ball.SceneObject.Layer = 2;
        Assert.False(Sees(100), "on a layer that is left out");
        ball.SceneObject.Layer = 21;
        Assert.True(Sees(100), "on another one");
        ball.SwitchedOn = false;
        Assert.False(Sees(100), "switched off");
        ball.SwitchedOn = true;
        ball.SceneObject.Destroy();
        Assert.True(Sees(100), "exists until the end of the tick");
        // A tick without time runs no movement but still removes what was destroyed.
        _ground.World.Tick(0);
        Assert.False(Sees(100), "gone");
    }

    [Fact]
    public void FindsAmongManyWhatATestOfEachOneFinds()
    {
        var random = new RandomSource(5);
        var colliders = new List<Collider>();
        for (var i = 0; i < 300; i++)
        {
            var place = random.InBall() * 40;
            var turn = random.InBall() * 180;
            colliders.Add((i % 3) switch
            {
                0 => _ground.Box(place, new(1 + i % 5, 1 + i % 7, 2), turn),
                1 => _ground.Ball(place, 0.5f + i % 4),
                _ => _ground.Capsule(place, 0.5f + i % 2, 1 + i % 6, turn),
            });
        }

        var hits = new RayHit[300];
        var found = new Collider[300];
        for (var round = 0; round < 200; round++)
        {
            // Each round moves one collider and switches another on or off, so the search has to
            // keep up with changes between queries. Both walk through the same list from opposite
            // ends, so some colliders get both.
            var mover = colliders[round];
            mover.Transform.Position = random.InBall() * 40;
            colliders[299 - round].SwitchedOn = round % 3 != 0;
            var (origin, way, radius) = (random.InBall() * 40, random.InBall().Normalized(), round % 4 * 0.5f);
            var expected = new HashSet<Collider>();
            foreach (var collider in colliders.Where(collider => collider.IsWorking))
            {
                var volume = collider.Measure();
                var ball = Volume.Ball(origin, radius);
                // Sweeps that overlap at the start are left out here, and the comparison below
                // drops hits at distance 0 to match. Every fourth round has radius 0 and tests
                // rays instead.
                if (radius > 0 ? Volume.Gap(ball, volume, out _) > Volume.Touch && Volume.Sweep(ball, way, 30, volume, out _, out _) : volume.Ray(origin, way, 30, out _, out _))
                    expected.Add(collider);
            }

            // Both buffers have room for all 300 colliders, so nothing is dropped and the sets can
            // be compared whole.
            var all = radius > 0 ? Physics.SweepAll(origin, radius, way, 30, hits) : Physics.RayAll(origin, way, 30, hits);
            Assert.True(expected.SetEquals(hits[..all].Where(hit => hit.Distance > 0).Select(hit => hit.Collider)), $"round {round}");

            var inside = Physics.OverlapSphere(origin, 5, found);
            Assert.True(colliders.Where(c => c.IsWorking && Volume.Overlap(Volume.Ball(origin, 5), c.Measure())).ToHashSet().SetEquals(found[..inside]), $"round {round}");
        }
    }

    [Fact]
    public void BrokenNumberInOnePoseSpoilsNothingElse()
    {
        // Uses a world of its own, because one logged line is expected here and disposing Ground
        // asserts that there are none.
        using var world = new World();
        var broken = new SceneObject(world, "broken").Add<SphereCollider>();
        var sound = new SceneObject(world, "sound").Add<SphereCollider>();
        sound.Transform.Position = new(0, 0, 5);
        broken.SceneObject.Add<Body>().Frozen = BodyAxes.Turn;
        // After a step with this position, the ray must still find the other collider, and the log
        // must name the broken object in its single line.
        broken.Transform.Position = new(float.NaN, 0, 0);
        world.Tick(Ground.Step);
        Assert.True(world.Physics.Ray(Vector3.Zero, Vector3.UnitZ, 9, out var hit) && hit.Collider == sound);
        Assert.Contains("/broken", Assert.Single(world.Log.Lines));
    }

    [Fact]
    public void TwoWorldsDoNotSeeEachOther()
    {
        using var other = new Ground();
        other.Box(new(0, 0, 5), Vector3.One);
        Assert.False(Physics.Ray(Vector3.Zero, Vector3.UnitZ, 10, out _));
        Assert.True(other.Physics.Ray(Vector3.Zero, Vector3.UnitZ, 10, out _));
    }
}
