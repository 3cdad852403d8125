namespace Engine;

/// <summary>
/// Lets the visible part of a body glide while its parent jumps from one fixed step to the next, so that the picture
/// moves with every frame. Inside a fixed step it stands where its parent does.
/// </summary>
public sealed class BetweenSteps : SceneComponent, Roll<BetweenSteps>.IMember
{
    /// <summary>Units in one step; an object that moves farther has been put elsewhere.</summary>
    private const float Jump = 1.5f;

    private Pose _before, _after;
    private bool _hasStepped;

    int Roll<BetweenSteps>.IMember.Place { get; set; }

    internal void BeginStep()
    {
        _before = Parents;
        _hasStepped = true;
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
    }

    internal void Show(float part)
    {
        if (_hasStepped)
        {
            _hasStepped = false;
            _after = Parents;
            if (Vector3.DistanceSquared(_before.Position, _after.Position) > Jump * Jump)
                _before = _after;
        }

        if (_before == _after)
            return;
        // Shown as an offset from the parent's present place, which shrinks during the step. So the picture goes along
        // when the parent is moved between the steps, as the bodies of other machines are.
        var parent = Parents;
        var left = Vector3.Lerp(_before.Position - _after.Position, Vector3.Zero, part);
        var turn = Quaternion.Inverse(_after.Rotation) * Quaternion.Slerp(_before.Rotation, _after.Rotation, part);
        Transform.SetPose(parent.Position + left, parent.Rotation * turn);
    }

    protected override void WhenEnabled()
    {
        BeginStep();
        World.Physics.Glides.Add(this);
    }

    protected override void WhenDisabled() => World.Physics.Glides.Remove(this);

    private Pose Parents => Transform.Parent is { } parent ? new Pose(parent.Position, parent.Rotation) : Pose.Zero;
}
