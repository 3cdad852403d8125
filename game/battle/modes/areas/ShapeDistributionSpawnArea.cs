namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Makes a point anywhere in a circle or a rectangle on the ground. All of them face the way that the area does.</summary>
public sealed class ShapeDistributionSpawnArea : SpawnArea
{
    [Authored] private AreaType _areaType = AreaType.Circle;
    [Authored] private float _circleAreaRadius = 1;

    /// <summary>Its width and its depth.</summary>
    [Authored] private Vector2 _rectAreaSize = Vector2.One;

    public enum AreaType
    {
        Circle = 0,
        Rect = 1,
    }

    private Quaternion Turn => Angles.FromEuler(new Vector3(0, Transform.EulerAngles.Y, 0));

    public override ISpawnPoint GetSpawnPoint() => new CustomSpawnPoint
    {
        Position = _areaType switch
        {
            AreaType.Circle => InCircle(),
            AreaType.Rect => new AreaRect(Transform.Position, _rectAreaSize, Turn).Point(World.Random.Range(0f, 1f), World.Random.Range(0f, 1f)),
            _ => throw new NotImplementedException($"AreaType '{_areaType}' not implemented"),
        },
        Rotation = Turn,
    };

    private Vector3 InCircle()
    {
        var offset = World.Random.InDisc() * _circleAreaRadius;
        return Transform.Position + new Vector3(offset.X, 0, offset.Y);
    }

    /// <summary>Two sides of the rectangle, given by its corners at the front left, front right and back left.</summary>
    private readonly struct AreaRect
    {
        private readonly Vector3 _a, _b, _d;

        public AreaRect(Vector3 center, Vector2 size, Quaternion turn)
        {
            _a = Corner(-1, 1);
            _b = Corner(1, 1);
            _d = Corner(-1, -1);

            Vector3 Corner(int right, int forward) => center + Vector3.Transform(new Vector3(right * size.X / 2, 0, forward * size.Y / 2), turn);
        }

        public Vector3 Point(float u, float v) => _a + (_b - _a) * u + (_d - _a) * v;
    }
}
