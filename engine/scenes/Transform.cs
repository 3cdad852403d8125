namespace Engine;

/// <summary>
/// The position, rotation and scale of a scene object, relative to its parent. The coordinates are left-handed: x
/// points right, y up, z forward. Angles are in degrees; a positive yaw turns forward to the right.
/// <para>A rotated object below an unevenly scaled parent is never sheared. After quarter turns its scale is exact, after
/// others a mean.</para>
/// </summary>
public class Transform : SceneComponent
{
    [Authored] private Vector3 _position;
    [Authored] private Quaternion _rotation = Quaternion.Identity;
    [Authored] private Vector3 _scale = Vector3.One;

    private Vector3 _worldPosition;
    private Quaternion _worldRotation = Quaternion.Identity;
    private Vector3 _worldScale = Vector3.One;
    private bool _isStale = true;

    /// <summary>
    /// A linked list of the children that have computed their pose from this one since it last moved. Most children are
    /// not asked for their pose between two moves.
    /// </summary>
    private Transform? _firstFollower, _nextFollower;

    private bool _isFollowing;

    private IPoseWatcher[] _watchers = [];

    public Transform? Parent => SceneObject.Parent?.Transform;

    public int ChildCount => SceneObject.Children.Count;

    public Transform Child(int index) => SceneObject.Children[index].Transform;

    public Transform Root
    {
        get
        {
            var top = SceneObject;
            while (top.Parent is { } parent)
                top = parent;
            return top.Transform;
        }
    }

    /// <summary>The index among the siblings. Reading it is a search through them.</summary>
    public int SiblingIndex
    {
        get => SceneObject.SiblingIndex;
        set => SceneObject.SiblingIndex = value;
    }

    public void ToFirstSibling() => SiblingIndex = 0;

    public void ToLastSibling() => SiblingIndex = int.MaxValue;

    /// <param name="keepWorld">
    /// If true, the object doesn't move in the world; if false, it keeps its local position, rotation and scale.
    /// </param>
    public void SetParent(Transform? parent, bool keepWorld) => SceneObject.SetParent(parent?.SceneObject, keepWorld);

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            _position = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value)
                return;
            _rotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            MarkMoved();
        }
    }

    public Vector3 LocalEulerAngles
    {
        get => Angles.ToEuler(LocalRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return _worldPosition;
        }
        set => LocalPosition = Parent is { } parent ? parent.PointToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return _worldRotation;
        }
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value) : value;
    }

    public Vector3 EulerAngles
    {
        get => Angles.ToEuler(Rotation);
        set => Rotation = Angles.FromEuler(value);
    }

    /// <summary>The product of all scales up to the root, along this object's own axes.</summary>
    public Vector3 WorldScale
    {
        get
        {
            Refresh();
            return _worldScale;
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Setting it rotates the object to face this direction. A zero vector is ignored.</summary>
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set
        {
            if (value.LengthSquared() > 1e-10f)
                Rotation = Angles.LookRotation(value);
        }
    }

    /// <summary>The matrix from local space to the world: scale, then rotation, then position.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            Refresh();
            var matrix = Matrix4x4.CreateFromQuaternion(_worldRotation);
            matrix.M11 *= _worldScale.X; matrix.M12 *= _worldScale.X; matrix.M13 *= _worldScale.X;
            matrix.M21 *= _worldScale.Y; matrix.M22 *= _worldScale.Y; matrix.M23 *= _worldScale.Y;
            matrix.M31 *= _worldScale.Z; matrix.M32 *= _worldScale.Z; matrix.M33 *= _worldScale.Z;
            matrix.Translation = _worldPosition;
            return matrix;
        }
    }

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void LookAt(Vector3 point) => Forward = point - Position;

    public Vector3 PointToWorld(Vector3 local)
    {
        Refresh();
        return _worldPosition + Vector3.Transform(local * _worldScale, _worldRotation);
    }

    public Vector3 PointToLocal(Vector3 world)
    {
        Refresh();
        return Divide(Vector3.Transform(world - _worldPosition, Quaternion.Inverse(_worldRotation)), _worldScale);
    }

    /// <summary>Converts to local space without the scale, so distances stay the same.</summary>
    public Vector3 PointToLocalUnscaled(Vector3 world) => DirectionToLocal(world - Position);

    /// <summary>Only applies the rotation, so the length stays the same.</summary>
    public Vector3 DirectionToWorld(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 DirectionToLocal(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Rotation));

    /// <summary>Applies scale and rotation, but not the position.</summary>
    public Vector3 SizeToWorld(Vector3 local)
    {
        Refresh();
        return Vector3.Transform(local * _worldScale, _worldRotation);
    }

    public Vector3 SizeToLocal(Vector3 world)
    {
        Refresh();
        return Divide(Vector3.Transform(world, Quaternion.Inverse(_worldRotation)), _worldScale);
    }

    /// <summary>Finds an object below this one by a path such as "Body/Arm".</summary>
    public Transform? Find(string path) => SceneObject.Find(path)?.Transform;

    public void Watch(IPoseWatcher watcher) => _watchers = [.. _watchers, watcher];

    public void Unwatch(IPoseWatcher watcher) => _watchers = [.. _watchers.Where(w => w != watcher)];

    /// <summary>
    /// Marks the poses of this object and all below it as outdated. They are computed again when they are next read.
    /// </summary>
    protected internal virtual void MarkMoved()
    {
        // If this one is outdated, so are its children: reading a child's pose updates its parents first.
        if (_isStale)
            return;
        _isStale = true;
        foreach (var watcher in _watchers)
            watcher.PoseChanged();
        var follower = _firstFollower;
        _firstFollower = null;
        while (follower is not null)
        {
            var next = follower._nextFollower;
            follower._nextFollower = null;
            follower._isFollowing = false;
            follower.MarkMoved();
            follower = next;
        }
    }

    /// <summary>Call it after the object has left its parent.</summary>
    internal void StopFollowing(Transform parent)
    {
        if (!_isFollowing)
            return;
        _isFollowing = false;
        ref var place = ref parent._firstFollower;
        while (place != this)
            place = ref place!._nextFollower;
        place = _nextFollower;
        _nextFollower = null;
    }

    private protected bool IsStale => _isStale;

    /// <summary>
    /// Called after children or components were added, removed, reordered or switched. The nearest interface element at
    /// or above the object handles it.
    /// </summary>
    internal virtual void TreeChanged() => Parent?.TreeChanged();

    internal void Refresh()
    {
        if (_isStale)
            ComputeWorldPose();
    }

    /// <summary>Computes the pose in the world.</summary>
    private protected virtual void ComputeWorldPose()
    {
        var parent = Parent;
        parent?.Refresh();
        ComputeWorldPose(parent, _position, _scale);
    }

    private protected void ComputeWorldPose(Transform? parent, Vector3 position, Vector3 scale)
    {
        if (parent is not null)
        {
            if (!_isFollowing)
            {
                _isFollowing = true;
                _nextFollower = parent._firstFollower;
                parent._firstFollower = this;
            }

            _worldRotation = Quaternion.Normalize(parent._worldRotation * _rotation);
            _worldScale = AlongOwnAxes(parent._worldScale) * scale;
            _worldPosition = parent._worldPosition + Vector3.Transform(position * parent._worldScale, parent._worldRotation);
        }
        else
        {
            _worldPosition = position;
            _worldRotation = _rotation;
            _worldScale = scale;
        }

        _isStale = false;
    }

    internal void MoveUnder(Vector3 worldPosition, Quaternion worldRotation, Vector3 worldScale)
    {
        Rotation = worldRotation;
        LocalScale = Parent is { } parent ? Divide(worldScale, AlongOwnAxes(parent.WorldScale)) : worldScale;
        Position = worldPosition;
    }

    /// <summary>Converts the parent's scale to this object's axes, which may be rotated.</summary>
    private Vector3 AlongOwnAxes(Vector3 scale)
    {
        if ((scale.X == scale.Y && scale.Y == scale.Z) || _rotation.IsIdentity)
            return scale;
        var (x, y, z) = (Vector3.Transform(Vector3.UnitX, _rotation), Vector3.Transform(Vector3.UnitY, _rotation), Vector3.Transform(Vector3.UnitZ, _rotation));
        return new(Vector3.Dot(scale, x * x), Vector3.Dot(scale, y * y), Vector3.Dot(scale, z * z));
    }

    private static Vector3 Divide(Vector3 value, Vector3 scale) => new(
        scale.X == 0 ? 0 : value.X / scale.X,
        scale.Y == 0 ? 0 : value.Y / scale.Y,
        scale.Z == 0 ? 0 : value.Z / scale.Z);
}
