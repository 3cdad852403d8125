namespace Engine;

/// <summary>Random numbers. The same seed gives the same sequence.</summary>
public sealed class RandomSource(int seed)
{
    private const int Steps = 1 << 24;

    private readonly Random _random = new(seed);

    /// <summary>A whole number from the first up to, but not including, the second. If both are equal, that number.</summary>
    public int Range(int from, int below) => _random.Next(from, below);

    /// <summary>A number in the range, including both ends.</summary>
    public float Range(float from, float to)
    {
        var ratio = _random.Next(Steps + 1) / (float)Steps;
        return from == to ? from : from * (1 - ratio) + to * ratio;
    }

    /// <summary>A point in the disc with radius 1, evenly distributed.</summary>
    public Vector2 InDisc()
    {
        while (true)
        {
            var point = new Vector2(Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }

    /// <summary>A point in the sphere with radius 1, evenly distributed.</summary>
    public Vector3 InBall()
    {
        while (true)
        {
            var point = new Vector3(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }
}
