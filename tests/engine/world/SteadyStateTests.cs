/*
 * Sets up twenty moving units with trigger zones, timers, waits and physics queries, and lets them
 * run until buffers and pools have grown. Then it compares the bytes allocated on this thread
 * before and after 100 more ticks. The nested component supplies the load, and its hooks are
 * called by the world.
 */
namespace Engine.Tests;

/// <summary>A battle's worth of everything that runs each tick: once it is under way, none of it may cost memory.</summary>
public sealed class SteadyStateTests
{
    [Fact]
    public void BusyWorldAllocatesNothing()
    {
        using var ground = new Ground();
        using var _ = ground.World.Enter();
        ground.Floor();
        for (var i = 0; i < 20; i++)
        {
            // A grid of five by four, 3 apart. The zones have a radius of 2, so neighbours overlap
            // and keep the trigger reports busy.
            var body = ground.Unit(new(i % 5 * 3, 0, i / 5 * 3));
            var zone = new SceneObject(ground.World, "zone", body.SceneObject).Add<SphereCollider>();
            zone.IsTrigger = true;
            zone.Radius = 2;
            body.SceneObject.Add<Busy>().Begin();
        }

        ground.World.Drawing += () => { };
        ground.Run(300);
        var before = GC.GetAllocatedBytesForCurrentThread();
        ground.Run(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // A failure in a hook or wait would be logged. Without this check, work that had broken
        // off could pass as work that costs nothing.
        Assert.Empty(ground.World.Log.Lines);
    }

    private sealed class Busy : SceneComponent, ITriggerReports
    {
        /// <summary>
        /// Reused for each query, since a new array per step would itself be an allocation.
        /// </summary>
        private readonly Collider[] _near = new Collider[8];
        private float _way;
        private int _count;

        public void Begin()
        {
            this.Every(0.1f, () => _count++);
            this.Run(async token =>
            {
                while (true)
                    await Wait.Seconds(0.05, token);
            });
            Loop().Forget();
        }

        private async Task Loop()
        {
            while (!await Wait.NextFrame(Lifetime).OrCancelled())
                _count++;
        }

        protected override void FixedStep()
        {
            _way += World.Clock.Delta;
            Get<Body>()!.Velocity = new(MathF.Cos(_way), 0, MathF.Sin(_way));
            World.Physics.SweepSphere(Transform.Position + Vector3.UnitY, 0.2f, Transform.Forward, 5, out _);
            _count += World.Physics.OverlapSphere(Transform.Position, 3, _near);
        }

        protected override void Frame() => _count += GetBelow<SphereCollider>() is null ? 0 : 1;

        /// <summary>
        /// Switches the zone off whenever the count is a multiple of seven, so that colliders keep
        /// leaving and entering.
        /// </summary>
        protected override void LateFrame() => SceneObject.Children[0].Active = ++_count % 7 != 0;

        public void TriggerEntered(Collider other) => _count++;

        public void TriggerLeft(Collider other) => _count++;
    }
}
