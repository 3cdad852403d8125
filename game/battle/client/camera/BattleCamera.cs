namespace Vortane.Core.Battle.Client;

/// <summary>Trails a unit at a fixed offset and pitch, and turns about it with the player's view.</summary>
public sealed class BattleCamera : SceneComponent
{
    /// <summary>From the followed point, before the view turns.</summary>
    [Authored] private Vector3 _offset = new(0, 11, -8);

    [Authored] private float _xRotationOffset = 52;

    /// <summary>The part of its way that the followed point catches up, per second.</summary>
    [Authored] private float _moveLerpSpeed = 10;

    private float _yRotation;
    private Transform? _target;
    private Vector3 _followPosition;

    /// <summary>Where it was a fixed step ago: the picture glides from there, as that of the unit does.</summary>
    private Vector3 _followedBefore;

    public bool IsTickable => this.Exists() && _target.Exists();

    public Transform? Target => _target;

    /// <summary>Degrees; the camera turns at once, so that no turn is a frame late.</summary>
    public float YRotation
    {
        get => _yRotation;
        set
        {
            _yRotation = value;
            Tick();
        }
    }

    public Quaternion RotationY => Angles.FromEuler(new Vector3(0, Transform.EulerAngles.Y, 0));

    public Vector2 ForwardXZ => Vector3.Transform(Vector3.UnitZ, RotationY).CutY();

    public void StartFollowing(Transform target)
    {
        _target = target;
        _followPosition = _followedBefore = target.Position;
        Tick();
    }

    public void StopFollowing()
    {
        _target = null;
        _followPosition = _followedBefore = Vector3.Zero;
    }

    protected override void FixedStep()
    {
        if (!IsTickable)
            return;
        _followedBefore = _followPosition;
        _followPosition = Vector3.Lerp(_followPosition, _target!.Position, Math.Clamp(_moveLerpSpeed * World.Clock.Delta, 0, 1));
    }

    protected override void Frame() => Tick();

    private void Tick()
    {
        if (!IsTickable)
            return;
        var turn = Angles.FromEuler(new Vector3(0, _yRotation, 0));
        var followed = Vector3.Lerp(_followedBefore, _followPosition, World.Clock.StepPart);
        Transform.SetPose(followed + Vector3.Transform(_offset, turn), Angles.FromEuler(new Vector3(_xRotationOffset, _yRotation, 0)));
    }
}
