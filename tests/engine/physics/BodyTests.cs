/*
 * Runs bodies through walls, slopes, crowds and loose debris and compares where they end with
 * places worked out by hand. Each test builds its scene with Ground, sets velocities or MoveTo
 * targets, and lets whole fixed steps of 0.03 pass before it looks. Walk sets the velocity again
 * before each step, while Run leaves what is there. Units are capsules of radius 0.4 with their
 * position at the feet, which is where most expected distances to walls come from. Disposing
 * Ground asserts an empty log, so a logged problem fails a test whose own checks passed.
 */
namespace Engine.Tests;

public sealed class BodyTests : IDisposable
{
    private readonly Ground _ground = new();

    public void Dispose() => _ground.Dispose();

    /// <summary>
    /// The wall's near face is at z = 2, so a capsule of radius 0.4 stops at 1.6. The free axis
    /// keeps its full speed: 5 * 20 steps * 0.03 = 3, and 20 gives 12. A dash at 25 covers 0.75 a
    /// step, more than the wall's thickness of 0.2.
    /// </summary>
    [Theory]
    [InlineData("open ground", 5, 0, 3, 0)]
    [InlineData("straight into a wall", 0, 5, 0, 1.6f)]
    [InlineData("along a wall at full speed", 5, 5, 3, 1.6f)]
    [InlineData("a dash into it", 0, 25, 0, 1.6f)]
    [InlineData("a dash along it", 20, 20, 12, 1.6f)]
    public void WalksAndSlides(string why, float x, float z, float endX, float endZ)
    {
        _ground.Floor();
        _ground.Box(new(0, 1, 2.1f), new(100, 2, 0.2f));
        var unit = _ground.Unit(Vector3.Zero);
        var highest = 0f;
        for (var i = 0; i < 20; i++)
        {
            // One step at a time, so that a brief hop or a dip into the wall is caught even if the
            // end position is right.
            _ground.Walk(unit, new(x, 0, z), 1);
            highest = Math.Max(highest, Math.Abs(unit.Transform.Position.Y));
            Assert.True(unit.Transform.Position.Z <= 1.6f + 1e-3f, $"{why}: inside the wall at {unit.Transform.Position}");
        }

        Ground.Near(new(endX, 0, endZ), unit.Transform.Position, why);
        Assert.True(highest < 1e-3f, $"{why}: hopped by {highest}");
        Ground.Near(Vector3.UnitY, unit.Transform.Up, why);
        _ground.Run(5);
    }

    [Theory]
    [InlineData("nearly along the wall", 145)]
    [InlineData("straight in", 160)]
    [InlineData("nearly across it", 180)]
    public void WhoRunsIntoANicheStandsStillInIt(string why, float yaw)
    {
        _ground.Floor();
        _ground.Box(new(0, 1, -0.5f), new(12, 2, 1), new(0, 15, 0));
        _ground.Capsule(new(1.2f, 0.5f, 0.1f), 0.28f, 2);
        var unit = _ground.Unit(new(-1.5f, 0, 2));
        var way = Angles.FromEuler(new(0, yaw, 0));
        // 40 steps at 0.3 each are time enough to reach the niche and settle. After that, each
        // single step must leave the unit within 0.001 of the same place, which rules out
        // trembling between the two surfaces.
        _ground.Walk(unit, Vector3.Transform(Vector3.UnitZ, way) * 10, 40);
        var place = unit.Transform.Position;
        for (var i = 0; i < 5; i++)
        {
            _ground.Walk(unit, Vector3.Transform(Vector3.UnitZ, way) * 10, 1);
            Ground.Near(place, unit.Transform.Position, why);
        }
    }

    [Fact]
    public void FallsStandsAndKeepsItsFeetOnASlope()
    {
        _ground.Floor();
        var ramp = _ground.Box(new(7, 2, 0), new(10, 0.2f, 10), new(0, 0, 25));
        var unit = _ground.Unit(new(0, 3, 0));
        // Still in the air after 10 steps: the speed is -9.81 * 0.3 = -2.943, while the fall has
        // used up only about half a metre of the 3. Walk keeps the falling speed, so gravity adds
        // up across its steps.
        _ground.Walk(unit, Vector3.Zero, 10);
        Assert.Equal(-9.81f * 10 * Ground.Step, unit.Velocity.Y, 1e-3f);
        _ground.Walk(unit, Vector3.Zero, 40);
        Ground.Near(Vector3.Zero, unit.Transform.Position, "landed");
        Assert.Equal(0, unit.Velocity.Y);

        // Uphill and downhill at the speed that was set, never off the ground; standing still on it.
        _ground.Walk(unit, new(5, 0, 0), 60);
        Ground.Near(new(9, 0, 0), unit.Transform.Position with { Y = 0 }, "uphill");
        Assert.True(unit.Transform.Position.Y > 1, "uphill");
        var place = unit.Transform.Position;
        _ground.Walk(unit, Vector3.Zero, 30);
        Ground.Near(place, unit.Transform.Position, "stands on the slope");
        for (var i = 0; i < 20; i++)
        {
            _ground.Walk(unit, new(-5, 0, 0), 1);
            // Either the capsule is within 0.01 of the ramp or the unit has come down to the
            // floor; a larger gap means that it flew off the slope.
            Assert.True(Volume.Gap(unit.Solids[0].Measure(), ramp.Measure(), out _) < 0.01f || unit.Transform.Position.Y < 0.05f, "hopped downhill");
        }

        Assert.True(unit.Stands);
    }

    [Fact]
    public void NobodyWalksUpWhatIsTooSteep()
    {
        _ground.Floor();
        _ground.Box(new(3, 0, 0), new(10, 1, 10), new(0, 0, 65));
        var unit = _ground.Unit(Vector3.Zero);
        // The push in x runs against a slope of 65 degrees and must not lift the unit, while the
        // part along z still covers 1 * 100 * 0.03 = 3.
        _ground.Walk(unit, new(5, 0, 1), 100);
        Assert.InRange(unit.Transform.Position.Y, -0.01f, 0.05f);
        Assert.Equal(3, unit.Transform.Position.Z, 1e-2f);
    }

    [Fact]
    public void CrowdDoesNotSinkIntoItselfOrAWall()
    {
        _ground.Floor();
        _ground.Box(new(0, 1, 4), new(100, 2, 0.2f));
        // A fixed seed gives the same crowd in each run, so a failure can be repeated.
        var random = new RandomSource(1);
        var crowd = new Body[60];
        for (var i = 0; i < crowd.Length; i++)
            crowd[i] = _ground.Unit(new(random.Range(-8f, 8f), 0, random.Range(-10f, 3f)));
        for (var step = 0; step < 200; step++)
        {
            // All press toward one point at speed 4. Y is set to 0 before scaling, so the pull is
            // only horizontal.
            foreach (var unit in crowd)
                unit.Velocity = (new Vector3(0, 0, 3) - unit.Transform.Position).Normalized() with { Y = 0 } * 4;
            _ground.Run(1);
        }

        // Distance from each unit to its closest neighbour, sorted. Touching units are 0.8 apart,
        // so the worst pair may overlap by less than 0.3, and the 31st of the 60 by less than 0.1.
        var nearest = crowd.Select(a => crowd.Where(b => b != a).Min(b => Vector3.Distance(a.Transform.Position, b.Transform.Position))).Order().ToArray();
        Assert.True(nearest[0] > 0.5f && nearest[30] > 0.7f, $"{nearest[0]} {nearest[30]}");
        // The wall's face is at z = 3.9, which leaves 3.5 for the centre of a unit, plus 0.01 of
        // tolerance.
        Assert.All(crowd, unit => Assert.InRange(unit.Transform.Position.Z, -50, 3.51f));
        Assert.All(crowd, unit => Assert.InRange(unit.Transform.Position.Y, -0.01f, 0.01f));
    }

    [Fact]
    public void CrowdInACornerPressesNobodyThroughItsWalls()
    {
        _ground.Floor();
        _ground.Box(new(0, 1, 10.15f), new(24, 2, 0.3f));
        _ground.Box(new(10.15f, 1, 0), new(0.3f, 2, 24));
        var random = new RandomSource(3);
        var crowd = new Body[104];
        // Every eighth unit weighs 800 against 70, so light ones get squeezed between heavy ones
        // and the walls.
        for (var i = 0; i < crowd.Length; i++)
            crowd[i] = _ground.Unit(new(random.Range(-9f, 9f), 0, random.Range(-9f, 9f)), i % 8 == 0 ? 800 : 70);
        for (var step = 0; step < 300; step++)
        {
            foreach (var unit in crowd)
                unit.Velocity = (new Vector3(9.5f, 0, 9.5f) - unit.Transform.Position).Normalized() with { Y = 0 } * 8;
            _ground.Run(1);
        }

        // The inner faces of both walls are at 10. The check is on the centre, so pressing in by
        // part of the radius of 0.4 is allowed, but passing the face is not.
        Assert.All(crowd, unit => Assert.True(Math.Max(unit.Transform.Position.X, unit.Transform.Position.Z) < 10, $"outside at {unit.Transform.Position}"));
    }

    [Fact]
    public void HeapOfAnySizeIsFoundByWalkersTriggersAndDebris()
    {
        _ground.Floor();
        var zone = _ground.Ball(Vector3.Zero, 3);
        zone.IsTrigger = true;
        // A loose crate falls onto the heap, so that debris too has to deal with 150 bodies on one
        // square metre.
        _ground.Box(new(0, 3, 0), new(0.5f)).SceneObject.Add<Body>();
        var random = new RandomSource(1);
        for (var i = 0; i < 150; i++)
            _ground.Unit(new(random.Range(-0.5f, 0.5f), 0, random.Range(-0.5f, 0.5f)));
        _ground.Run(5);
        // The zone may hold other guests, such as the crate, so only capsules are counted.
        Assert.Equal(150, zone.Guests!.Count(guest => guest.Collider is CapsuleCollider));
    }

    /// <summary>
    /// The last two numbers are shifts from the start. The units stand 0.4 apart and need 0.8, so
    /// 0.4 is shared out by the other's weight: with 210 against 70 the heavy one yields 0.4 * 70 /
    /// 280 = 0.1 and the light one 0.3. A mass of 0 takes the whole 0.4.
    /// </summary>
    [Theory]
    [InlineData("equal weights share", 70, 70, -0.2f, 0.2f)]
    [InlineData("the heavy one stays", 210, 70, -0.1f, 0.3f)]
    [InlineData("no weight gives way", 0, 70, -0.4f, 0)]
    public void PushesByWeight(string why, float left, float right, float leftEnd, float rightEnd)
    {
        _ground.Floor();
        var a = _ground.Unit(new(-0.2f, 0, 0), left);
        var b = _ground.Unit(new(0.2f, 0, 0), right);
        _ground.Run(10);
        Ground.Near(new(leftEnd - 0.2f, 0, 0), a.Transform.Position, why, 1e-2f);
        Ground.Near(new(rightEnd + 0.2f, 0, 0), b.Transform.Position, why, 1e-2f);
    }

    [Theory]
    [InlineData("walker", BodyAxes.Turn)]
    [InlineData("loose", BodyAxes.None)]
    public void MoveToTakesEffectBesideAVelocityAndLeavesItAsItIs(string kind, BodyAxes frozen)
    {
        var body = _ground.Unit(Vector3.Zero);
        body.Frozen = frozen;
        body.Gravity = false;
        body.Velocity = Vector3.Zero;
        // The target is reached within one step and must not remain as a velocity.
        body.MoveTo(new(0, 0, 0.5f));
        _ground.Run(1);
        Ground.Near(new(0, 0, 0.5f), body.Transform.Position, $"{kind}: velocity 0");
        Ground.Near(Vector3.Zero, body.Velocity, kind);
        body.Velocity = new(1, 0, 0);
        body.MoveTo(new(0, 0, 1));
        _ground.Run(1);
        Ground.Near(new(0.03f, 0, 1), body.Transform.Position, $"{kind}: beside a velocity");
        // Nine more steps at speed 1 bring x to 0.3, while z stays at 1 because the target was
        // used up by the first step.
        _ground.Run(9);
        Ground.Near(new(0.3f, 0, 1), body.Transform.Position, $"{kind}: the velocity goes on");
        Ground.Near(new(1, 0, 0), body.Velocity, kind);
    }

    [Fact]
    public void MoveToEndsAtAWall()
    {
        _ground.Floor();
        _ground.Box(new(0, 1, 1), new(10, 2, 0.1f));
        var unit = _ground.Unit(Vector3.Zero);
        for (var i = 0; i < 5; i++)
        {
            // The wall's face is at z = 0.95, so the unit must end at 0.55. From there each
            // target, at 1.45, lies beyond the far side of the wall.
            unit.MoveTo(unit.Transform.Position + new Vector3(0, 0, 0.9f));
            _ground.Run(1);
        }

        Ground.Near(new(0, 0, 0.55f), unit.Transform.Position, "in front of it");
    }

    [Fact]
    public void KinematicIgnoresVelocityAndGravityAndMovesByHand()
    {
        var body = _ground.Unit(new(0, 5, 0));
        body.Kinematic = true;
        body.Velocity = new(5, 0, 0);
        _ground.Run(5);
        Ground.Near(new(0, 5, 0), body.Transform.Position, "stays");
        body.MoveTo(new(3, 5, 0));
        _ground.Run(1);
        Ground.Near(new(3, 5, 0), body.Transform.Position, "moved");
        // The ray passes at the new x = 3, so it proves that queries see the collider where the
        // body was moved to.
        Assert.True(_ground.Physics.Ray(new(3, 5.5f, -5), Vector3.UnitZ, 9, out _));
    }

    [Theory]
    [InlineData(BodyAxes.Turn)]
    [InlineData(BodyAxes.None)]
    public void IgnoredColliderLetsABodyPassAndStillStopsRays(BodyAxes frozen)
    {
        var wall = _ground.Box(new(0, 0, 2), new(4, 4, 0.5f));
        var body = _ground.Unit(Vector3.Zero);
        body.Frozen = frozen;
        body.Gravity = false;
        var collider = body.Get<CapsuleCollider>()!;
        // The exception holds for this pair only. The body travels 5 * 30 * 0.03 = 4.5 straight
        // through, yet the ray still meets the wall.
        _ground.Physics.Ignore(collider, wall);
        body.Velocity = new(0, 0, 5);
        _ground.Run(30);
        Ground.Near(new(0, 0, 4.5f), body.Transform.Position, "passed");
        Assert.True(_ground.Physics.Ray(Vector3.Zero, Vector3.UnitZ, 9, out var hit) && hit.Collider == wall);

        _ground.Physics.Ignore(collider, wall, ignore: false);
        // The velocity is not set again; what is left from the first run carries the body back
        // against the wall. Its face is at 1.75, so an upright capsule stops near 1.35. The range
        // leaves room for the body that may tip over.
        body.Transform.Position = Vector3.Zero;
        _ground.Run(30);
        Assert.InRange(body.Transform.Position.Z, 1, 1.4f);
    }

    [Fact]
    public void DebrisFallsRollsAndComesToRest()
    {
        _ground.Floor();
        var crate = _ground.Box(new(0, 3, 0), new(0.6f, 0.4f, 0.5f)).SceneObject.Add<Body>();
        crate.AngularVelocity = new(3, -50, 5);
        crate.Velocity = new(3, 1, 0);
        _ground.Run(200);
        // The crate's half sizes are 0.2, 0.25 and 0.3, so its centre may rest at any of these
        // heights, depending on the face it lands on.
        Assert.InRange(crate.Transform.Position.Y, 0.15f, 0.35f);
        Assert.InRange(crate.Transform.Position.X, 1, 8);
        var rest = crate.Transform.Position;
        _ground.Run(30);
        Ground.Near(rest, crate.Transform.Position, "rests", 0.01f);

        // A walker walks through it and kicks it out of the way.
        var unit = _ground.Unit(rest with { Y = 0, Z = -3 });
        _ground.Walk(unit, new(0, 0, 5), 40);
        Assert.Equal(3, unit.Transform.Position.Z, 0.1f);
        Assert.True(crate.Transform.Position.Z > rest.Z + 0.3f, $"{crate.Transform.Position}");
    }

    [Fact]
    public void BelongsToTheNearestWorkingBodyAbove()
    {
        var outer = _ground.Unit(Vector3.Zero);
        var inner = new SceneObject(_ground.World, "inner", outer.SceneObject);
        var collider = new SceneObject(_ground.World, "hand", inner).Add<SphereCollider>();
        Assert.Same(outer, collider.Body);
        var nearer = inner.Add<Body>();
        Assert.Same(nearer, collider.Body);
        // A body that is switched off is passed over, and the search goes on to the next one
        // above.
        nearer.SwitchedOn = false;
        Assert.Same(outer, collider.Body);
        collider.SceneObject.SetParent(null, keepWorld: true);
        Assert.Null(collider.Body);
    }
}
