namespace Engine;

/// <summary>A ball. An uneven scale counts by its largest part.</summary>
public sealed class SphereCollider : Collider
{
    [Authored] private float _radius = 0.5f;

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            Changed();
        }
    }

    internal override Volume Measure()
    {
        var scale = Vector3.Abs(Transform.WorldScale);
        return Volume.Ball(Transform.PointToWorld(Center), _radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z)));
    }
}
