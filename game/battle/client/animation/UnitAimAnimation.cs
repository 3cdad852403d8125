namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Turns the upper body to where the unit shoots, independently of the legs.</summary>
public sealed class UnitAimAnimation : UnitNetworkComponent
{
    [Authored] private Transform _animatedBone = null!;

    /// <summary>How quickly the body turns to the aim and back: with 5 it takes a fifth of a second.</summary>
    [Authored] private float _speed = 5;

    /// <summary>The largest turn of the body, in degrees.</summary>
    [Authored] private float _angleLimit = 60;

    private BattleUnitView _unitView = null!;
    private EvenTurn _aim = null!;
    private float _lerp;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        _unitView = unitView;
        _aim = new(World);
        _lerp = 0;
    }

    public static Vector3 ClampAngle(Vector3 eulerAngles, float angleLimit) => new(0, ClampAngle(eulerAngles.Y, angleLimit), 0);

    public static float ClampAngle(float angle, float angleLimit) => Math.Clamp(Angles.Difference(0, angle), -angleLimit, angleLimit);

    protected override void LateFrame()
    {
        if (!Unit.Exists())
            return;
        var wasAiming = _lerp > 0;
        _lerp = _lerp.MoveTowards(Unit.ShootingLogic.InProcess ? 1 : 0, World.Clock.Delta * _speed);
        if (_lerp <= 0)
            return;
        var turn = Between(_unitView.WeaponViewDirection, FindAim(Unit, wasAiming));
        var yaw = Angles.ToEuler(Quaternion.Lerp(Quaternion.Identity, turn, _lerp)).Y;
        _animatedBone.Rotation = Angles.FromEuler(new Vector3(0, ClampAngle(yaw, _angleLimit), 0)) * _animatedBone.Rotation;
    }

    /// <summary>On a client, the aim of others moves evenly, but not from where they last aimed some time ago.</summary>
    private Vector3 FindAim(UnitNetwork unit, bool wasAiming)
    {
        var aim = unit.UnitNetworkInput.AimDirection;
        if (!unit.IsClientOnly || unit.IsLocalPlayer)
            return aim;
        // Without the height: the full angle to a raised aim jumps where the aim passes 0.
        var yaw = Angles.Signed(Vector3.UnitZ, aim with { Y = 0 }, Vector3.UnitY);
        if (wasAiming)
            _aim.Follow(yaw);
        else
            _aim.Set(yaw);
        return aim.RotateY(_aim.Yaw - yaw);
    }

    /// <summary>The shortest turn from one direction to the other.</summary>
    private static Quaternion Between(Vector3 from, Vector3 to)
    {
        if (from.Near(Vector3.Zero) || to.Near(Vector3.Zero))
            return Quaternion.Identity;
        var axis = Vector3.Cross(from, to);
        // For exactly opposite directions, any axis will do.
        axis = axis.LengthSquared() > 1e-10f ? Vector3.Normalize(axis) : Vector3.UnitY;
        return Quaternion.CreateFromAxisAngle(axis, Angles.Between(from, to) * MathF.PI / 180);
    }
}
