namespace Engine.Desktop;

/// <summary>The position and direction from which a scene is drawn.</summary>
internal readonly struct View
{
    public readonly Matrix4x4 Projection;
    public readonly Vector3 Eye, Right, Up, Forward;

    /// <summary>How far the view extends from its middle to the right and up, for each unit of distance.</summary>
    public readonly Vector2 Opening;

    /// <summary>The size of a unit in pixels at a distance of one unit; 0 without perspective.</summary>
    private readonly float _pixels;

    public View(Camera camera)
    {
        var at = camera.Transform;
        (Eye, Right, Up, Forward) = (at.Position, at.Right, at.Up, at.Forward);
        Projection = camera.View * camera.Projection * ClipSpace.ToOpenGl;
        var up = MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        if (camera.OrthographicSize <= 0)
            _pixels = camera.PixelHeight / (2 * up);
        Opening = new Vector2(up * camera.PixelWidth / Math.Max(camera.PixelHeight, 1), up);
    }

    /// <summary>A view of a screen whose pixels are units, with space for objects in front of it and behind it.</summary>
    public View(Vector2 screen)
    {
        const float room = 10000;
        (Right, Up, Forward) = (Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);
        Eye = new Vector3(screen / 2, -room);
        Projection = Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, screen.X, 0, screen.Y, -room, room) * ClipSpace.ToOpenGl;
    }

    /// <summary>The squared distance of a point, for sorting.</summary>
    public float DistanceTo(Vector3 point) => Vector3.DistanceSquared(Eye, point);

    /// <summary>
    /// Moves a point towards the camera without changing its position in the picture. An object there has to be scaled
    /// by the returned size to look the same.
    /// </summary>
    public (Vector3 Point, float Size) Nearer(Vector3 point, float by)
    {
        if (_pixels == 0)
            return (point - Forward * by, 1);
        var way = Eye - point;
        var part = MathF.Min(by / MathF.Max(way.Length(), 0.01f), 0.5f);
        return (point + way * part, 1 - part);
    }

    /// <summary>Whether a point is far enough away for coarse meshes.</summary>
    public bool IsFar(Vector3 point)
    {
        const float pixelsOfUnit = 64;
        return _pixels > 0 && _pixels * _pixels < pixelsOfUnit * pixelsOfUnit * DistanceTo(point);
    }

    /// <summary>Whether an object may be visible, or the area next to it on which its shadow falls.</summary>
    public bool Sees(in Bounds bounds, in Matrix4x4 place)
    {
        if (_pixels == 0)
            return true;
        const float shadow = 4;
        var stretch = MathF.Sqrt(MathF.Max(LengthSquared(place.M11, place.M12, place.M13), MathF.Max(
            LengthSquared(place.M21, place.M22, place.M23), LengthSquared(place.M31, place.M32, place.M33))));
        var radius = bounds.Size.Length() / 2 * stretch;
        // Tall objects have longer shadows.
        radius += MathF.Max(shadow, radius);
        var way = Vector3.Transform(bounds.Center, place) - Eye;
        var depth = Vector3.Dot(way, Forward) + radius;
        return depth > 0
            && MathF.Abs(Vector3.Dot(way, Right)) < depth * Opening.X + radius
            && MathF.Abs(Vector3.Dot(way, Up)) < depth * Opening.Y + radius;

        static float LengthSquared(float x, float y, float z) => x * x + y * y + z * z;
    }
}
