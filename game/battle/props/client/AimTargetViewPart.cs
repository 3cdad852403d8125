/*
 * Moves one piece of a practice target between two conditions: fixed in its place, or loose and
 * driven by physics. WhenCreated stores the authored pose and fixes the part there; Detach sets it
 * free with a random speed and spin, and Reset brings it back. AimTargetView decides when either
 * happens.
 */
namespace Vortane.Core.Battle.Client.ShootingTarget;

/// <summary>A part that falls off at a certain share of health.</summary>
public sealed class AimTargetViewPart : SceneComponent
{
    private const float LeastSpeed = 3, MostSpeed = 5, MostSpin = 50;

    [Authored, Fill(From.Own)] private Body _rigidbody = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Collider _collider = null!;

    private Vector3 _startPosition;
    private Quaternion _startRotation;

    /// <summary>0 to 1.</summary>
    [field: Authored] public float HealthPercentLimit { get; private set; }

    public Collider Collider => _collider;

    /// <summary>
    /// The body's kinematic flag is the only record of the condition, so nothing else should change
    /// it.
    /// </summary>
    public bool Detached => !_rigidbody.Kinematic;

    /// <param name="force">Only its direction counts.</param>
    public void Detach(Vector3 force)
    {
        var random = World.Random;
        _collider.SwitchedOn = true;
        _rigidbody.Kinematic = false;
        // Normalising removes the distance to the shooter: a vector of length 12 and one of length
        // 40 both give a speed from 3 to 5.
        _rigidbody.Velocity = force.Normalized() * random.Range(LeastSpeed, MostSpeed);
        _rigidbody.AngularVelocity = new(random.Range(-MostSpin, MostSpin), random.Range(-MostSpin, MostSpin), random.Range(-MostSpin, MostSpin));
    }

    public void Reset()
    {
        _collider.SwitchedOn = false;
        _rigidbody.Kinematic = true;
        Transform.LocalPosition = _startPosition;
        Transform.LocalRotation = _startRotation;
    }

    protected override void WhenCreated()
    {
        // The pose must be read before Reset, which writes these fields back to the transform. It
        // is local, so the part also fits if its parent has moved.
        _startPosition = Transform.LocalPosition;
        _startRotation = Transform.LocalRotation;
        Reset();
    }
}
