namespace Vortane.Core.Battle.Shared;

/// <summary>An object that flies visibly from one point to another.</summary>
public sealed class ThrowableItem : SceneComponent
{
    private Routine? _routine;

    [field: Authored("throwType")] public ThrowType Type { get; set; }

    /// <summary>In metres a second, for throws without a speed or duration of their own.</summary>
    [field: Authored] public float Speed { get; set; }

    /// <summary>Seconds before it flies. They are included in the duration of a throw.</summary>
    [field: Authored] public float Delay { get; set; }

    [field: Authored] public Vector3 StartOffset { get; set; }

    /// <summary>Whether it turns into the direction of flight, once at the start.</summary>
    [field: Authored] public bool LookMoveDirection { get; set; }

    [field: Authored] public SceneEvent Started { get; private set; } = new();

    [field: Authored] public SceneEvent Finished { get; private set; } = new();

    public void Throw(Vector3 startPoint, Vector3 endPoint) => ThrowWithSpeed(startPoint, endPoint, Speed);

    public void ThrowWithSpeed(Vector3 startPoint, Vector3 endPoint, float speed) => Start(new(startPoint + StartOffset, endPoint, speed));

    public void ThrowWithDuration(Vector3 startPoint, Vector3 endPoint, TimeSpan duration) =>
        Start(new(startPoint + StartOffset, endPoint, duration - TimeSpan.FromSeconds(Delay)));

    private void Start(ThrowableDTO flight)
    {
        _routine?.Stop();
        _routine = this.Run(token => Fly(flight, token));
    }

    private async Task Fly(ThrowableDTO flight, CancellationToken token)
    {
        if (Delay > 0)
            await Wait.Seconds(Delay, token);
        Started.Invoke();
        Transform.Position = flight.StartPoint;
        if (LookMoveDirection)
            Transform.Rotation = Angles.LookRotation(flight.EndPoint - flight.StartPoint, Transform.Rotation);
        // If the delay has used up the duration, it arrives at once.
        var travelled = flight.Duration > TimeSpan.Zero ? 0 : flight.Distance;
        while (travelled < flight.Distance)
        {
            travelled += flight.Speed * World.Clock.Delta;
            Transform.Position = PositionAt(flight, Math.Min(1, travelled / flight.Distance));
            await Wait.NextFrame(token);
        }

        Transform.Position = flight.EndPoint;
        Finished.Invoke();
    }

    /// <summary>On an arc around the world's origin.</summary>
    private Vector3 PositionAt(ThrowableDTO flight, float ratio)
    {
        var position = flight.StartPoint.Slerp(flight.EndPoint, ratio);
        return Type switch
        {
            ThrowType.Linear => position,
            ThrowType.Parabola => position with
            {
                Y = float.Lerp(flight.StartPoint.Y, flight.EndPoint.Y, ratio) + MathF.Sin(ratio * MathF.PI) * flight.Distance * 0.5f,
            },
            _ => throw new ArgumentOutOfRangeException(nameof(ThrowType), Type, null),
        };
    }
}
