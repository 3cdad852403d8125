namespace Engine;

/// <summary>
/// For what is seen of a body: its parent jumps from one fixed step to the next, it glides after it, so that the picture
/// moves with every frame. Inside a fixed step it stands where its parent does.
/// </summary>
public sealed class BetweenSteps : SceneComponent, Roll<BetweenSteps>.IMember
{
    /// <summary>Units in one step; whoever moves farther has been put elsewhere.</summary>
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

        // What its parent does between the steps, as those of other machines' bodies do, it does with it.
        if (_before != _after)
            Transform.SetPose(Vector3.Lerp(_before.Position, _after.Position, part), Quaternion.Slerp(_before.Rotation, _after.Rotation, part));
    }

    protected override void WhenEnabled()
    {
        BeginStep();
        World.Physics.Glides.Add(this);
    }

    protected override void WhenDisabled() => World.Physics.Glides.Remove(this);

    private Pose Parents => Transform.Parent is { } parent ? new Pose(parent.Position, parent.Rotation) : Pose.Zero;
}
