namespace Engine;

/// <summary>
/// Moves the visible part of a body smoothly in every frame, while its parent jumps from one fixed step to the next.
/// During fixed steps it is at its parent's position.
/// </summary>
public sealed class BetweenSteps : SceneComponent, Roll<BetweenSteps>.IMember
{
    /// <summary>In units per step. An object that moves farther has been put elsewhere, so nothing is smoothed.</summary>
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
        // The part is drawn with an offset from its parent's current position, which shrinks until the next step. So it
        // also follows a parent that is moved between the steps, such as the bodies that other machines control.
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
