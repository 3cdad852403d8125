/*
 * Steps a world of the engine and a bare Jitter world through the same scene in turn, and reports
 * the ratio of their median times and the memory that the engine's step allocates. Fill and the
 * constructor of JitterAlone build the two scenes from the same Walls and Places, and both sides
 * take velocities from Way and queries from Look. In the engine's world the components do this
 * work in FixedStep; JitterAlone.Tick does the walking and the queries in plain loops.
 */
using System.Diagnostics;
using Engine;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Bench;

/// <summary>
/// A fixed step of a full battle: 300 walking capsules among 200 boxes, each with three components, and 50 rays and 50
/// sphere sweeps. It is compared with the same in Jitter alone, without objects, components and triggers. The two
/// alternate, so that a busy machine slows down both.
/// </summary>
internal static class PhysicsStep
{
    private const int Units = 300, Boxes = 200, Casts = 50, Warm = 500, Steps = 1000;
    private const float Step = 0.03f;

    public static IEnumerable<Row> Run()
    {
        var ours = new double[Steps];
        var jitters = new double[Steps];
        var bytes = new long[Steps];
        using var world = new World();
        Fill(world);
        using var jitter = new JitterAlone();
        // Steps -500 to -1 warm up both worlds and are not stored; steps 0 to 999 fill the arrays.
        for (var step = -Warm; step < Steps; step++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            world.Tick(Step);
            var middle = Stopwatch.GetTimestamp();
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            jitter.Tick(step);
            if (step < 0)
                continue;
            ours[step] = Stopwatch.GetElapsedTime(start, middle).TotalMilliseconds;
            jitters[step] = Stopwatch.GetElapsedTime(middle).TotalMilliseconds;
            bytes[step] = allocated;
        }

        // Each array is sorted by itself, so an index no longer stands for a step: 500 is the
        // median and 950 the 95th percentile.
        Array.Sort(ours);
        Array.Sort(jitters);
        Array.Sort(bytes);
        Console.WriteLine($"median of {Steps} steps: {ours[Steps / 2]:f3} ms and {bytes[Steps / 2]} bytes; Jitter alone {jitters[Steps / 2]:f3} ms");
        Console.WriteLine($"95th percentile: {ours[Steps * 95 / 100]:f3} ms; Jitter alone {jitters[Steps * 95 / 100]:f3} ms");
        return
        [
            new("fixed step of 300 moving bodies and 100 queries, compared with Jitter alone", ours[Steps / 2] / jitters[Steps / 2], 1.5, " times"),
            new("memory that the step allocates", bytes[Steps / 2], 0, " bytes"),
        ];
    }

    private static void Fill(World world)
    {
        // The ground is 1 high and centred at -0.5, so its top lies at height 0, where boxes and
        // capsules stand.
        Add<BoxCollider>(new(0, -0.5f, 0), 0).Size = new(200, 1, 200);
        foreach (var (place, size, yaw) in Walls())
            Add<BoxCollider>(place, yaw).Size = size;
        foreach (var (unit, place) in Places().Index())
        {
            var capsule = Add<CapsuleCollider>(place, 0);
            (capsule.Radius, capsule.Height, capsule.Center) = (0.4f, 1.8f, new(0, 0.9f, 0));
            // Body is added before Legs, which looks it up in WhenCreated.
            capsule.SceneObject.Add<Body>().Frozen = BodyAxes.Turn;
            capsule.SceneObject.Add(new Legs(unit));
            capsule.SceneObject.Add<Neck>();
            capsule.SceneObject.Add<Memory>();
        }

        Add<SphereCollider>(Vector3.Zero, 0).SceneObject.Add<Eyes>();

        T Add<T>(Vector3 place, float yaw) where T : Collider, new()
        {
            var owner = new SceneObject(world, typeof(T).Name);
            owner.Transform.SetPose(place, Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw));
            return owner.Add<T>();
        }
    }

    /// <summary>
    /// Yields the same boxes at each call, because each enumeration starts a new Random with the
    /// same seed; both worlds therefore get equal obstacles. Centres lie within 50 of the origin on
    /// x and z. With a height of 2 and a centre at 1, the boxes stand on the ground.
    /// </summary>
    private static IEnumerable<(Vector3 Place, Vector3 Size, float Yaw)> Walls()
    {
        var random = new Random(1);
        for (var i = 0; i < Boxes; i++)
            yield return (new(random.NextSingle() * 100 - 50, 1, random.NextSingle() * 100 - 50), new(1 + 2 * random.NextSingle(), 2, 1 + 2 * random.NextSingle()), random.NextSingle() * 6);
    }

    /// <summary>
    /// Uses a Random of its own, so the number of boxes has no influence on where the units start.
    /// </summary>
    private static IEnumerable<Vector3> Places()
    {
        var random = new Random(2);
        for (var i = 0; i < Units; i++)
            yield return new(random.NextSingle() * 80 - 40, 0, random.NextSingle() * 80 - 40);
    }

    /// <summary>Each unit walks on a circle of its own, through walls and crowds as they come.</summary>
    private static Vector3 Way(int unit, double now)
    {
        // Neighbouring units are 2.4 radians apart on their circles. The direction turns by 0.5
        // radians a second at a speed of 5, which gives a radius of 5 / 0.5 = 10 and a round of
        // about 12.6 s.
        var (sine, cosine) = MathF.SinCos(unit * 2.4f + (float)now * 0.5f);
        return new(5 * cosine, 0, 5 * sine);
    }

    private static (Vector3 From, Vector3 Direction) Look(int cast)
    {
        var (sine, cosine) = MathF.SinCos(cast * 2.4f);
        // Since 7 and 50 have no common factor, casts 0 to 49 start at 50 different values of z:
        // cast 8 gives 56 % 50 - 25 = -19.
        return (new(cast - 25, 1.2f, cast * 7 % 50 - 25), new(cosine, 0, sine));
    }

    private sealed class Legs(int unit) : SceneComponent
    {
        private Body _body = null!;

        protected override void WhenCreated() => _body = Get<Body>()!;

        /// <summary>
        /// The circle sets x and z alone. A fall is kept up to a speed of 10, while upward speed
        /// becomes 0.
        /// </summary>
        protected override void FixedStep() => _body.Velocity = Way(unit, World.Clock.Now) with { Y = Math.Clamp(_body.Velocity.Y, -10, 0) };
    }

    private sealed class Neck : SceneComponent
    {
        protected override void FixedStep() => Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, (float)World.Clock.Now);
    }

    private sealed class Memory : SceneComponent
    {
        private Vector3 _last;
        public float Walked;

        protected override void FixedStep()
        {
            Walked += Vector3.Distance(_last, Transform.Position);
            _last = Transform.Position;
        }
    }

    private sealed class Eyes : SceneComponent
    {
        public int Seen;

        protected override void FixedStep()
        {
            for (var i = 0; i < Casts; i++)
            {
                var (from, direction) = Look(i);
                Seen += World.Physics.Ray(from, direction, 30, out _) ? 1 : 0;
                Seen += World.Physics.SweepSphere(from, 0.3f, direction, 30, out _) ? 1 : 0;
            }
        }
    }

    private sealed class JitterAlone : IDisposable
    {
        private readonly Jitter2.World _world = new();
        private readonly List<RigidBody> _units = [];
        public int Seen;

        public JitterAlone()
        {
            Add(new BoxShape(200, 1, 200), new(0, -0.5f, 0), 0);
            foreach (var (place, size, yaw) in Walls())
                Add(new BoxShape(size), place, yaw);
            foreach (var place in Places())
            {
                // The length of a Jitter capsule leaves out its round ends: 1 + 2 * 0.4 gives the
                // same 1.8 as Height in Fill. The shape is centred on the body's position, hence
                // the 0.9.
                var unit = Add(new CapsuleShape(0.4f, 1), place + new Vector3(0, 0.9f, 0), 0);
                // Add makes each body static, as the ground and the boxes need, so units are
                // switched afterwards.
                unit.MotionType = MotionType.Dynamic;
                unit.AllowedMotion = MotionAxes.Linear;
                _units.Add(unit);
            }

            RigidBody Add(RigidBodyShape shape, Vector3 place, float yaw)
            {
                var body = _world.CreateRigidBody();
                body.AddShape(shape);
                body.Position = place;
                body.Orientation = JQuaternion.CreateRotationY(yaw);
                body.Friction = 0;
                body.MotionType = MotionType.Static;
                return body;
            }
        }

        public void Tick(int step)
        {
            // Time comes from the step number, so in the warm-up it runs from -500 * 0.03 = -15 s
            // up to 0.
            for (var i = 0; i < _units.Count; i++)
                _units[i].Velocity = Way(i, step * Step) with { Y = Math.Clamp(_units[i].Velocity.Y, -10, 0) };
            for (var i = 0; i < Casts; i++)
            {
                var (from, direction) = Look(i);
                Seen += _world.DynamicTree.RayCast(from, direction, 30, null, null, out _, out _, out _) ? 1 : 0;
                Seen += _world.DynamicTree.SweepCastSphere(0.3f, from, direction, 30, null, null, out _, out _, out _, out _, out _) ? 1 : 0;
            }

            _world.Step(Step, multiThread: false);
        }

        public void Dispose() => _world.Dispose();
    }
}
