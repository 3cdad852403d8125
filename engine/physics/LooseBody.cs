/*
 * Carries one body's state into a Jitter rigid body before each solver step and back afterwards.
 * Prepare rebuilds the shapes if needed, then hands over pose, allowed axes, gravity and
 * velocities; once the solver has stepped, Apply copies the result to the body and its transform.
 * Both convert positions with _middle, the offset from the object's origin to the centre of its
 * shapes. The pose remembered by one call lets the next Prepare notice that something else moved
 * the object.
 */
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A loose body and its counterpart in Jitter, which rotates about the centre of the colliders and not about the
/// object's origin.
/// </summary>
internal sealed class LooseBody(Body body, RigidBody rigid)
{
    private static readonly (BodyAxes, MotionAxes)[] Axes =
    [
        (BodyAxes.MoveX, MotionAxes.LinearX), (BodyAxes.MoveY, MotionAxes.LinearY), (BodyAxes.MoveZ, MotionAxes.LinearZ),
        (BodyAxes.TurnX, MotionAxes.AngularX), (BodyAxes.TurnY, MotionAxes.AngularY), (BodyAxes.TurnZ, MotionAxes.AngularZ),
    ];

    private readonly List<SolidShape> _shapes = [];
    private Vector3 _middle;
    /// <summary>
    /// NaN equals nothing, so the first Prepare always writes the pose.
    /// </summary>
    private Vector3 _position = new(float.NaN);
    private Quaternion _rotation;
    private float _mass, _thinnest;

    /// <summary>The velocity before <see cref="Engine.Body.MoveTo"/>, which is restored afterwards.</summary>
    private Vector3? _before;

    public Body Body => body;
    public RigidBody Rigid => rigid;
    /// <summary>
    /// The number of the step for which the body was last enlisted. LooseBodies drops the body when
    /// it differs from the current step.
    /// </summary>
    public int Step;

    /// <summary>Passes all changes since the last step to Jitter.</summary>
    public void Prepare(float seconds)
    {
        var transform = body.Transform;
        var (position, rotation) = (transform.Position, transform.Rotation);
        // This has to come first, because it can change _middle, on which the rigid position
        // depends.
        var rebuilt = Rebuild(position, rotation);
        if (rebuilt || position != _position || rotation != _rotation)
        {
            rigid.Position = position + Vector3.Transform(_middle, rotation);
            rigid.Orientation = rotation;
            (_position, _rotation) = (position, rotation);
        }

        var motion = MotionAxes.All;
        foreach (var (axis, twin) in Axes)
        {
            if ((body.Frozen & axis) != 0)
                motion &= ~twin;
        }

        if (rigid.AllowedMotion != motion)
            rigid.AllowedMotion = motion;
        if (rigid.AffectedByGravity != body.Gravity)
        {
            rigid.AffectedByGravity = body.Gravity;
            // A resting body has to be woken, or the changed gravity wouldn't move it.
            rigid.SetActivationState(true);
        }

        var velocity = body.Velocity;
        _before = null;
        if (body.Target is { } target)
        {
            _before = velocity;
            // The extra velocity covers the way to the target in one step: 0.5 m in 0.02 s adds 25
            // m/s.
            velocity += (target - position) / seconds;
            body.Target = null;
        }

        rigid.Velocity = velocity;
        // Continuous collision detection makes Jitter several times slower, so it is only used for bodies fast enough
        // to pass through a wall.
        var isFast = velocity.Length() * seconds > _thinnest / 2;
        // With a thickness of 0.2 m and steps of 0.02 s, this switches on above 5 m/s.
        if (rigid.EnableCcd != isFast)
            rigid.EnableCcd = isFast;
        rigid.AngularVelocity = body.AngularVelocity;
    }

    /// <summary>Moves the object to the result of the step.</summary>
    public void Apply()
    {
        // After a move to a target, the solver's velocity is discarded, so the extra speed lasts
        // only one step.
        body.Velocity = _before ?? rigid.Velocity;
        body.AngularVelocity = rigid.AngularVelocity;
        // At rest, only the velocities are copied and the transform stays untouched.
        if (!rigid.IsActive)
            return;
        Quaternion rotation = rigid.Orientation;
        Vector3 position = rigid.Position;
        body.Transform.SetPose(position - Vector3.Transform(_middle, rotation), rotation);
        (_position, _rotation) = (body.Transform.Position, body.Transform.Rotation);
    }

    /// <summary>Updates the colliders of the counterpart.</summary>
    private bool Rebuild(Vector3 position, Quaternion rotation)
    {
        var back = Quaternion.Conjugate(rotation);
        var count = 0;
        var same = _mass == body.Mass;
        foreach (var part in body.Solids)
        {
            // Shapes are compared by index, so a different order of the colliders also causes a
            // rebuild. The old _middle is used, as the stored volumes are relative to it.
            same &= count < _shapes.Count && _shapes[count].Collider == part
                && Volume.IsSame(_shapes[count].Volume, ToOwn(part.Volume, position, back, _middle));
            count++;
        }

        // The count reveals colliders that were removed from the end.
        if (same && count == _shapes.Count)
            return false;
        foreach (var shape in _shapes)
            rigid.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
        _shapes.Clear();
        _mass = body.Mass;
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var part in body.Solids)
        {
            var bounds = ToOwn(part.Volume, position, back, Vector3.Zero).Bounds;
            (min, max) = (Vector3.Min(min, bounds.Min), Vector3.Max(max, bounds.Max));
        }

        // Without colliders, the extreme start values would remain and spoil the middle and the
        // size.
        if (count == 0)
            min = max = Vector3.Zero;
        _middle = (min + max) / 2;
        foreach (var part in body.Solids)
        {
            var shape = new SolidShape(part, ToOwn(part.Volume, position, back, _middle));
            rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
            _shapes.Add(shape);
        }

        // Its inertia is that of its bounding box. A minimum keeps thin and light bodies from spinning away when
        // touched.
        var mass = Math.Max(_mass, 0.01f);
        var size = Vector3.Max(max - min, new(0.1f));
        _thinnest = Math.Min(size.X, Math.Min(size.Y, size.Z));
        size *= size;
        // For a box of 1 x 2 x 3 m and 6 kg, this gives 6.5, 5 and 2.5. Shapes are added with
        // Preserve, so the mass is set only here.
        rigid.SetMassInertia(JSymmetricMatrix.CreateScale(new Vector3(size.Y + size.Z, size.X + size.Z, size.X + size.Y) * (mass / 12)), mass);
        rigid.Friction = LooseBodies.Friction;
        rigid.Damping = (0, 0.02f);
        return true;
    }

    /// <summary>
    /// Converts a world volume to the body's unrotated space, relative to the given middle. The
    /// rotation passed in is already inverted.
    /// </summary>
    private static Volume ToOwn(Volume volume, Vector3 position, Quaternion back, Vector3 middle)
    {
        volume.Center = Vector3.Transform(volume.Center - position, back) - middle;
        if (volume.IsBox)
            volume.Rotation = Quaternion.Normalize(back * volume.Rotation);
        else
            volume.Reach = Vector3.Transform(volume.Reach, back);
        return volume;
    }
}
