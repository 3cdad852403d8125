namespace Engine;

/// <summary>An upright cylinder with round ends: the shape of all walking units.</summary>
public sealed class CapsuleCollider : Collider
{
    [Authored] private float _radius = 0.5f;
    [Authored] private float _height = 2;

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            Changed();
        }
    }

    /// <summary>The total height. If it is less than twice the radius, the shape is a sphere.</summary>
    public float Height
    {
        get => _height;
        set
        {
            _height = value;
            Changed();
        }
    }

    internal override Volume Measure()
    {
        var scale = Vector3.Abs(Transform.WorldScale);
        var radius = _radius * Math.Max(scale.X, scale.Z);
        var reach = Math.Max(_height * scale.Y / 2 - radius, 0);
        return Volume.Capsule(Transform.PointToWorld(Center), Transform.DirectionToWorld(new(0, reach, 0)), radius);
    }
}
