namespace Engine;

/// <summary>A sphere. If the object's scale is uneven, the largest component is used.</summary>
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
