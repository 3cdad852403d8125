namespace Vortane.Core.Battle.Client;

/// <summary>Follows a unit at a fixed offset and pitch, and turns round it with the player's view.</summary>
public sealed class BattleCamera : SceneComponent
{
    /// <summary>From the followed point, before the rotation.</summary>
    [Authored] private Vector3 _offset = new(0, 11, -8);

    [Authored] private float _xRotationOffset = 52;

    /// <summary>How quickly the followed point catches up with the unit, per second.</summary>
    [Authored] private float _moveLerpSpeed = 10;

    /// <summary>In metres: the largest displacement of the picture.</summary>
    private const float MostPush = 0.22f, MostShake = 0.3f;

    /// <summary>How quickly the picture returns, per second.</summary>
    private const float PushCalms = 9, ShakeCalms = 6;

    private float _yRotation;
    private Transform? _target;
    private Vector3 _followPosition;

    /// <summary>The position one fixed step ago: the picture glides from there, like the unit's view.</summary>
    private Vector3 _followedBefore;

    private Vector3 _push;
    private float _shaking;

    public bool IsTickable => this.Exists() && _target.Exists();

    public Transform? Target => _target;

    /// <summary>In degrees. It has an immediate effect, so that no turn is a frame late.</summary>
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

    /// <summary>Displaces the picture at once, as for a hit; it glides back.</summary>
    public void Push(Vector3 by)
    {
        _push += by;
        _push *= Math.Min(1, MostPush / Math.Max(_push.Length(), 0.001f));
    }

    /// <summary>
    /// Shakes the picture by this many metres, less and less. Of several shakes at a time only the strongest counts.
    /// </summary>
    public void Shake(float metres) => _shaking = Math.Clamp(metres, _shaking, Math.Max(_shaking, MostShake));

    protected override void FixedStep()
    {
        if (!IsTickable)
            return;
        _followedBefore = _followPosition;
        _followPosition = Vector3.Lerp(_followPosition, _target!.Position, Math.Clamp(_moveLerpSpeed * World.Clock.Delta, 0, 1));
    }

    protected override void Frame()
    {
        _push *= MathF.Exp(-PushCalms * World.Clock.Delta);
        _shaking *= MathF.Exp(-ShakeCalms * World.Clock.Delta);
        Tick();
    }

    private void Tick()
    {
        if (!IsTickable)
            return;
        var turn = Angles.FromEuler(new Vector3(0, _yRotation, 0));
        var followed = Vector3.Lerp(_followedBefore, _followPosition, World.Clock.StepPart);
        // Two frequencies that never coincide, so that the shaking has no rhythm.
        var time = (float)(World.Clock.Now % 60);
        var trembling = new Vector3(MathF.Sin(time * 61), 0, MathF.Sin(time * 47 + 1)) * _shaking;
        Transform.SetPose(followed + Vector3.Transform(_offset + trembling, turn) + _push, Angles.FromEuler(new Vector3(_xRotationOffset, _yRotation, 0)));
    }
}
