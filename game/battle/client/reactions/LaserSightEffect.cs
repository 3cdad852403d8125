/*
 * Draws a line from the unit's shoot point along a direction of its own, which follows the aim at
 * a limited speed. While the unit isn't aiming, Frame hides the line and sets that direction to
 * the unit's forward axis, so the next aim starts from there. Otherwise it turns the direction,
 * casts a ray along it and ends the line at the hit or at full length.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// A red line that shows where a unit is about to shoot. It turns slower than the unit aims, which warns players in
/// time.
/// </summary>
public sealed class LaserSightEffect : UnitNetworkComponent
{
    /// <summary>Radians a second.</summary>
    private const float TurnSpeed = 1;

    private static readonly LayerMask Stops = new(34603009);

    [Authored] private LineRenderer _laserLine = null!;

    /// <summary>Placed at the end of the line.</summary>
    [Authored] private Transform _laserPointTransform = null!;

    [Authored] private float _laserMaxLength = 50;

    private Vector3 _dir;

    public bool SightEnabled => !Unit.IsNullDestroyedOrDead() && Unit!.ShootingLogic.InProcess;

    /// <summary>
    /// Needs a unit, as SightStart does, so check SightEnabled first.
    /// </summary>
    public Vector3 SightDir => Unit!.UnitNetworkInput.AimDirection;

    public Vector3 SightStart => Unit!.ShootPoint;

    public override void Deinit()
    {
        base.Deinit();
        if (this.Exists())
            Hide();
    }

    protected override void Frame()
    {
        if (!SightEnabled)
        {
            Hide();
            _dir = Unit.Exists() ? Unit.ForwardAxis : Vector3.Zero;
            return;
        }

        _dir = TurnTowards(_dir, SightDir.Normalized(), World.Clock.Delta * TurnSpeed);
        var start = SightStart;
        var isHit = World.Physics.Ray(start, _dir, _laserMaxLength, out var hit, Stops);
        _laserPointTransform.SceneObject.Active = isHit;
        if (isHit)
            _laserPointTransform.SetPose(hit.Point, Angles.LookRotation(-_dir));
        _laserLine.Points.Clear();
        _laserLine.Points.Add(start);
        _laserLine.Points.Add(isHit ? hit.Point : start + _dir * _laserMaxLength);
        _laserLine.SwitchedOn = true;
    }

    private void Hide()
    {
        _laserLine.SwitchedOn = false;
        _laserPointTransform.SceneObject.Active = false;
    }

    /// <summary>
    /// The angle is converted from degrees to radians. At 90 degrees, or about 1.57 radians, a step
    /// of 0.02 gives a share of about 0.013. Returning the target within one step prevents
    /// overshooting, and a division by zero when both directions are equal.
    /// </summary>
    private static Vector3 TurnTowards(Vector3 from, Vector3 to, float radians)
    {
        var angle = Angles.Between(from, to) * MathF.PI / 180;
        return angle <= radians ? to : from.Slerp(to, radians / angle);
    }
}
