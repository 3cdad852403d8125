namespace Vortane.Core.Battle.Shared;

/// <summary>A flight from one point to another.</summary>
public readonly record struct ThrowableDTO
{
    public ThrowableDTO(Vector3 startPoint, Vector3 endPoint, TimeSpan duration)
        : this(startPoint, endPoint)
    {
        Duration = duration;
        Speed = Distance / (float)duration.TotalSeconds;
    }

    public ThrowableDTO(Vector3 startPoint, Vector3 endPoint, float speed)
        : this(startPoint, endPoint)
    {
        // At a speed of 0 the flight takes longer than any time span.
        Duration = speed > 0 ? TimeSpan.FromSeconds(Distance / speed) : TimeSpan.MaxValue;
        Speed = speed;
    }

    private ThrowableDTO(Vector3 startPoint, Vector3 endPoint)
    {
        (StartPoint, EndPoint) = (startPoint, endPoint);
        Distance = Vector3.Distance(startPoint, endPoint);
    }

    public Vector3 StartPoint { get; }

    public Vector3 EndPoint { get; }

    public TimeSpan Duration { get; }

    public float Distance { get; }

    /// <summary>Metres a second.</summary>
    public float Speed { get; }
}
