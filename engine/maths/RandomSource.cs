namespace Engine;

/// <summary>Chance. The same seed gives the same draws.</summary>
public sealed class RandomSource(int seed)
{
    private const int Steps = 1 << 24;

    private readonly Random _random = new(seed);

    /// <summary>A whole number from the first up to, but not including, the second; two equal ones give that number.</summary>
    public int Range(int from, int below) => _random.Next(from, below);

    /// <summary>Both ends can come.</summary>
    public float Range(float from, float to)
    {
        var ratio = _random.Next(Steps + 1) / (float)Steps;
        return from == to ? from : from * (1 - ratio) + to * ratio;
    }

    /// <summary>A point of the disc with radius 1, each as likely as any other.</summary>
    public Vector2 InDisc()
    {
        while (true)
        {
            var point = new Vector2(Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }

    /// <summary>A point of the ball with radius 1, each as likely as any other.</summary>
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
