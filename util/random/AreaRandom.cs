namespace Corestone.Runtime;

/// <summary>
/// Random points around a centre. Methods that end in Y return points at the height of the centre, so on the ground;
/// those that end in Z return points in a vertical plane.
/// </summary>
public sealed class AreaRandom(IRandom random)
{
    private readonly IRandom _random = random;

    public Vector3 RectY(Vector3 center, float width, float height)
    {
        var x = Around(center.X, width);
        var z = Around(center.Z, height);
        return new Vector3(x, center.Y, z);
    }

    public Vector3 RectY(Vector3 center, Vector2 size) => RectY(center, size.X, size.Y);

    public Vector3 SquareY(Vector3 center, float size) => RectY(center, size, size);

    public Vector3 RectZ(Vector3 center, float width, float height)
    {
        var x = Around(center.X, width);
        var y = Around(center.Y, height);
        return new Vector3(x, y, center.Z);
    }

    public Vector3 RectZ(Vector3 center, Vector2 size) => RectZ(center, size.X, size.Y);

    public Vector3 SquareZ(Vector3 center, float size) => RectZ(center, size, size);

    /// <summary>A point on the edge of a circle, at a whole number of degrees.</summary>
    public Vector3 CircleBorderY(Vector3 center, float radius) => OnCircle(center, radius, DrawAngle());

    /// <summary>A point at a distance between the two radii.</summary>
    public Vector3 CircleY(Vector3 center, float min, float max) => CircleBorderY(center, _random.Range(min, max));

    /// <summary>A point in a horizontal circle, not in a sphere. Points near the centre are more likely.</summary>
    public Vector3 SphereY(Vector3 center, float radius)
    {
        var angle = DrawAngle();
        return OnCircle(center, _random.Range(0, radius), angle);
    }

    private static Vector3 OnCircle(Vector3 center, float radius, int angle) =>
        new Circle(center.CutY(), radius).CalcPointOn(angle, Vector2.UnitY).InsertY(center.Y);

    private float Around(float center, float size) => _random.Range(center - size / 2, center + size / 2);

    private int DrawAngle() => _random.Range(0, 360);
}
