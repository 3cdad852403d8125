namespace Vortane.Infrastructure;

/// <summary>A job made of an action.</summary>
public sealed class TickableJob(float tickInterval, Action tick) : ITickableJob
{
    private readonly Action _tick = tick;

    /// <summary>A change counts from the job's next run on.</summary>
    public float TickInterval { get; set; } = tickInterval;

    public void Tick() => _tick();
}
