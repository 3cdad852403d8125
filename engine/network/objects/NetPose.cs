namespace Engine;

/// <summary>
/// Synchronises an object's position and rotation, with smooth movement on the clients. It is for objects that the
/// server moves, such as carts. Units that players move have components of their own for this.
/// </summary>
public sealed class NetPose : NetComponent
{
    /// <summary>
    /// The longest time, in seconds, for one movement. Without this limit, the first one after a rest would be too
    /// slow.
    /// </summary>
    private const float LongestGlide = 0.1f;

    [Authored] private float _accuracy = 0.001f;

    private readonly SyncVar<Vector3> _position = new();
    private readonly SyncVar<Quaternion> _rotation = new();

    private Pose _from;
    private Pose _to;
    private double _syncedAt;
    private float _glide;

    protected override void WhenServerStarts() => SyncPose();

    protected override void WhenClientStarts()
    {
        _from = _to = SyncedPose;
        // It may have moved before this client joined, and stand still now.
        if (IsClientOnly)
            Transform.SetPose(_to.Position, _to.Rotation);
    }

    protected override void Frame()
    {
        if (!IsClientOnly)
            return;
        var now = World.Clock.Now;
        if (SyncedPose != _to)
        {
            _from = new Pose(Transform.Position, Transform.Rotation);
            _to = SyncedPose;
            _glide = Math.Clamp((float)(now - _syncedAt), World.Network.StateInterval, LongestGlide);
            _syncedAt = now;
        }

        var part = _glide > 0 ? Math.Min((float)(now - _syncedAt + World.Clock.Delta) / _glide, 1) : 1;
        if (_from != _to)
            Transform.SetPose(Vector3.Lerp(_from.Position, _to.Position, part), Quaternion.Slerp(_from.Rotation, _to.Rotation, part));
        if (part >= 1)
            _from = _to;
    }

    protected override void LateFrame()
    {
        if (IsServer && (Vector3.Distance(_position.Value, Transform.Position) > _accuracy || !_rotation.Value.Near(Transform.Rotation)))
            SyncPose();
    }

    private Pose SyncedPose => new(_position.Value, _rotation.Value);

    private void SyncPose()
    {
        _position.Value = Transform.Position;
        _rotation.Value = Transform.Rotation;
    }
}
