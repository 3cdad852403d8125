/*
 * Measures three parts of a step separately: Walk, which finds paths and sets velocities, Look,
 * which casts rays and sweeps, and the tick of the world, which moves the bodies. Run loads the
 * yard, places heroes and robots with Stand, and drives the heroes in circles. Walk and Look come
 * before the tick, so the velocities that a robot sets take effect in the same step. Report turns
 * the times of each part into a row.
 */
using System.Diagnostics;
using Engine;
using Gallery;
using Vortane.Core;

namespace Bench;

/// <summary>
/// The engine's work for 100 robots that chase four heroes through the harbour: they push each other, slide along
/// crates, look for targets and request paths as often as the AI does.
/// </summary>
internal static class RobotCrowd
{
    private const int Robots = 100, Heroes = 4, Warm = 300, Steps = 2000;
    private const float Step = 0.03f;

    public static IEnumerable<Row> Run()
    {
        using var world = new World(new WorldSettings { Content = GalleryContent.Open() });
        // Disposed before world, since using declarations end in reverse order.
        using var entered = world.Enter();
        BattleLayers.Apply(world.Physics);
        world.Copy(world.Content.LoadNow<SceneObject>("harbour/yard"));
        var heroes = Enumerable.Range(0, Heroes).Select(i => Stand(world, 0.4f, i)).ToArray();
        // Robots 0, 20, 40, 60 and 80 are wider than the others, and each hero is chased by 25
        // robots.
        var robots = Enumerable.Range(0, Robots).Select(i => new Robot(Stand(world, i % 20 == 0 ? 0.8f : 0.45f, i), heroes[i % Heroes], i)).ToArray();
        var (steps, ways, looks, bytes) = (new double[Steps], new double[Steps], new double[Steps], new long[Steps]);
        for (var step = -Warm; step < Steps; step++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < Heroes; i++)
            {
                // The direction turns by 0.012 radians a step, or 0.4 a second; at a speed of 5
                // that is a circle with a radius of 12.5. Heroes are 500 steps, or 6 radians,
                // apart.
                var (sin, cos) = MathF.SinCos((step + i * 500) * Step * 0.4f);
                heroes[i].Velocity = new Vector3(cos * 5, heroes[i].Velocity.Y, -sin * 5);
            }

            var start = Stopwatch.GetTimestamp();
            // The sum counts from 0, so the remainders in Walk and Look are not negative during
            // the warm-up.
            foreach (var robot in robots)
                robot.Walk(step + Warm);
            var walked = Stopwatch.GetTimestamp();
            foreach (var robot in robots)
                robot.Look(step + Warm);
            var looked = Stopwatch.GetTimestamp();
            world.Tick(Step);
            if (step < 0)
                continue;
            steps[step] = Stopwatch.GetElapsedTime(looked).TotalMilliseconds;
            ways[step] = Stopwatch.GetElapsedTime(start, walked).TotalMilliseconds;
            looks[step] = Stopwatch.GetElapsedTime(walked, looked).TotalMilliseconds;
            // Covers the heroes, Walk, Look and the tick together, as far as they allocate on this
            // thread.
            bytes[step] = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        Array.Sort(bytes);
        return [Report("moving 100 robots", steps, 1), Report("finding paths", ways, 0.5), Report("looking for targets", looks, 0.5),
            new("memory that a step allocates", bytes[Steps / 2], 0, " bytes")];
    }

    private static Row Report(string what, double[] times, double most)
    {
        // Sorts the caller's array in place, so the order of the steps is lost afterwards.
        Array.Sort(times);
        Console.WriteLine($"{what}: median {times[Steps / 2]:0.000} ms, 99 % {times[Steps * 99 / 100]:0.000} ms, longest {times[^1]:0.000} ms");
        return new(what, times[Steps / 2], most, " ms");
    }

    /// <summary>Has the colliders of a unit: its body, the part that can be shot, and a trigger that collects pickups.</summary>
    private static Body Stand(World world, float radius, int place)
    {
        var unit = new SceneObject(world, "Unit") { Layer = BattleLayers.Units };
        // Rows of ten, 1.6 apart: place 37 stands at x = 7 * 1.6 - 8 = 3.2 and z = 3 * 1.6 - 8 =
        // -3.2.
        unit.Transform.Position = new Vector3(place % 10 * 1.6f - 8, 0.1f, place / 10 * 1.6f - 8);
        Add<CapsuleCollider>(unit, BattleLayers.Units, radius);
        Add<CapsuleCollider>(new SceneObject(world, "Target", unit), BattleLayers.Targets, radius + 0.05f).IsTrigger = true;
        Add<CapsuleCollider>(new SceneObject(world, "Catcher", unit), BattleLayers.Catchers, 1.5f).IsTrigger = true;
        return (Body)unit.Add(new Body { Frozen = BodyAxes.Turn, Mass = 80 });

        static CapsuleCollider Add<T>(SceneObject o, int layer, float radius)
        {
            o.Layer = layer;
            // A capsule is at least as high as its two round ends, so the catcher with a radius of
            // 1.5 gets a height of 3 instead of 1.8.
            var capsule = o.Add<CapsuleCollider>();
            (capsule.Radius, capsule.Height, capsule.Center) = (radius, Math.Max(1.8f, 2 * radius), new Vector3(0, 0.9f, 0));
            return capsule;
        }
    }

    private sealed class Robot(Body body, Body target, int number)
    {
        private readonly WalkPath _path = new();
        /// <summary>
        /// Reused by all sweeps of this robot, so that a sweep needs no new array; it has room for
        /// 256 hits.
        /// </summary>
        private readonly RayHit[] _hits = new RayHit[256];
        private int _corner;

        /// <summary>
        /// Adding number spreads the requests: of 100 distant robots, about three ask for a path in
        /// one step instead of all at once.
        /// </summary>
        public void Walk(int step)
        {
            var at = body.Transform.Position;
            // Once a second, or five times if the target is near.
            if ((step + number) % (Vector3.Distance(at, target.Transform.Position) > 3 ? 33 : 7) == 0)
            {
                body.World.Paths.Find(at, target.Transform.Position, (int)PathArea.Walking, _path, body.Get<CapsuleCollider>()!.Radius);
                _corner = 1;
            }

            // Without a path, or at its end, the velocity is left alone until a later request
            // gives new corners.
            if (_corner >= _path.Corners.Count)
                return;
            // Height is left out, so that the speed of 4 applies on the ground plane; the vertical
            // speed stays with the physics.
            var way = (_path.Corners[_corner] - at) with { Y = 0 };
            if (way.Length() < 0.1f)
                _corner++;
            body.Velocity = way.Normalized() * 4 + new Vector3(0, body.Velocity.Y, 0);
        }

        public void Look(int step)
        {
            var eye = body.Transform.Position + Vector3.UnitY;
            var way = target.Transform.Position + Vector3.UnitY - eye;
            body.World.Physics.Ray(eye, way, way.Length(), out _, BattleLayers.Walls, hitTriggers: false);
            // A sweep of length 0 looks for what touches a sphere with a radius of 12. It comes
            // once in 20 steps for a robot, which makes five robots in each step.
            if ((step + number) % 20 == 0)
                body.World.Physics.SweepAll(eye, 12, Vector3.UnitY, 0, _hits, BattleLayers.Shootable);
        }
    }
}
