using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// The bodies that tumble, fall over and come to rest, mostly debris. Jitter simulates them. It only knows the
/// colliders around them, so a map full of walkers costs nothing here.
/// </summary>
internal sealed class LooseBodies : IBroadPhaseFilter, IDisposable
{
    /// <summary>
    /// The friction of loose bodies. Everything around them has none, because the larger value of a pair is used.
    /// </summary>
    public const float Friction = 0.5f;

    /// <summary>
    /// The distance around a body within which Jitter knows all colliders, in addition to the body's movement in a
    /// step.
    /// </summary>
    private const float Surroundings = 0.5f;

    private readonly Physics _physics;
    private readonly Jitter2.World _solver;
    private readonly List<LooseBody> _bodies = [];
    private readonly List<Fixture> _fixtures = [];
    private int _step;

    public LooseBodies(Physics physics)
    {
        _physics = physics;
        _solver = new() { SubstepCount = 2, BroadPhaseFilter = this };
    }

    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy a, IDynamicTreeProxy b) =>
        a is SolidShape one && b is SolidShape other
        && (one.RigidBody!.MotionType == MotionType.Dynamic || other.RigidBody!.MotionType == MotionType.Dynamic)
        && _physics.CanTouch(one.Collider, other.Collider);

    /// <summary>Adds a body to the next step.</summary>
    public void Enlist(Body body)
    {
        if (body.Loose is null)
            _bodies.Add(body.Loose = new(body, _solver.CreateRigidBody()));
        body.Loose.Step = _step + 1;
    }

    public void Step(float seconds)
    {
        _step++;
        for (var i = _bodies.Count - 1; i >= 0; i--)
        {
            var loose = _bodies[i];
            if (loose.Step == _step)
            {
                loose.Prepare(seconds);
                UpdateFixturesNear(loose, seconds);
                continue;
            }

            // It was switched off, or it now walks or is kinematic.
            loose.Body.Loose = null;
            _solver.Remove(loose.Rigid);
            _bodies.RemoveAt(i);
        }

        for (var i = _fixtures.Count - 1; i >= 0; i--)
        {
            var fixture = _fixtures[i];
            if (fixture.Step == _step)
                continue;
            fixture.Collider.Fixture = null;
            _solver.Remove(fixture.Rigid);
            _fixtures.RemoveAt(i);
        }

        if (_bodies.Count == 0)
            return;
        _solver.Gravity = _physics.Gravity;
        _solver.Step(seconds, multiThread: false);
        foreach (var loose in _bodies)
            loose.Apply();
    }

    private void UpdateFixturesNear(LooseBody loose, float seconds)
    {
        var room = Vector3.Abs(loose.Body.Velocity) * seconds + new Vector3(Surroundings);
        foreach (var part in loose.Body.Solids)
        {
            var bounds = part.Volume.Bounds;
            foreach (var other in _physics.Near(bounds.Min - room, bounds.Max + room))
            {
                if (other.IsTrigger || other.Owner?.Loose is not null || other.Fixture?.Step == _step)
                    continue;
                if (other.Fixture is null)
                    _fixtures.Add(other.Fixture = new(other, _solver.CreateRigidBody()));
                other.Fixture.Follow(seconds);
                other.Fixture.Step = _step;
            }
        }
    }

    public void Dispose() => _solver.Dispose();

    /// <summary>The counterpart of a collider that loose bodies can't move: a wall or a walker.</summary>
    internal sealed class Fixture(Collider collider, RigidBody rigid)
    {
        private SolidShape? _shape;

        public Collider Collider => collider;
        public RigidBody Rigid => rigid;
        public int Step;

        public void Follow(float seconds)
        {
            ref var volume = ref collider.Volume;
            var own = volume;
            own.Center = Vector3.Zero;
            if (_shape is null || !Volume.IsSame(_shape.Volume, own))
            {
                if (_shape is not null)
                    rigid.RemoveShape(_shape, MassInertiaUpdateMode.Preserve);
                else
                    rigid.Position = volume.Center;
                rigid.AddShape(_shape = new(collider, own), MassInertiaUpdateMode.Preserve);
                rigid.MotionType = collider.Owner is null ? MotionType.Static : MotionType.Kinematic;
                rigid.Friction = 0;
            }

            var way = volume.Center - rigid.Position;
            // A walker gets a velocity in the simulation, so that it kicks loose bodies out of its way, unless it has
            // been put elsewhere.
            var walks = rigid.MotionType == MotionType.Kinematic && way.LengthSquared() < 1;
            if (walks)
                rigid.Velocity = way / seconds;
            else if (way != Vector3.Zero)
                rigid.Position = volume.Center;
        }
    }
}
