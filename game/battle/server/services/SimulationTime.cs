namespace Vortane.Core.Services;

/// <summary>
/// The battle's own clock, on which cooldowns and effects end. Every side counts its fixed steps; the server's count
/// replaces a client's own whenever it arrives.
/// </summary>
public sealed class SimulationTime : NetComponent
{
    private readonly SyncVar<float> _time = new();

    /// <summary>Raised after each counted step, with its length in seconds.</summary>
    public event Action<float>? OnUpdate;

    /// <summary>Seconds since the battle's scene was created.</summary>
    public float Time => _time.Value;

    public TimeSpan TimeSpan => _time.Value.ToTimeSpan();

    protected override void FixedStep()
    {
        var step = World.Clock.FixedStep;
        _time.Value += step;
        OnUpdate?.Invoke(step);
    }
}
