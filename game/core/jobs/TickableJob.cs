namespace Vortane.Infrastructure;

/// <summary>A job that calls an action.</summary>
public sealed class TickableJob(float tickInterval, Action tick) : ITickableJob
{
    private readonly Action _tick = tick;

    /// <summary>A change applies after the job's next run.</summary>
    public float TickInterval { get; set; } = tickInterval;

    public void Tick() => _tick();
}
