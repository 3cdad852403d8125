namespace Engine;

/// <summary>A box that rotates with its object.</summary>
public sealed class BoxCollider : Collider
{
    [Authored] private Vector3 _size = Vector3.One;

    /// <summary>The lengths of its edges.</summary>
    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            Changed();
        }
    }

    internal override Volume Measure() =>
        Volume.Box(Transform.PointToWorld(Center), Vector3.Abs(_size * Transform.WorldScale) / 2, Transform.Rotation);
}
