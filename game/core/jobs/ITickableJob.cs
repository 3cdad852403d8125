namespace Vortane.Infrastructure;

/// <summary>Something small to do every so often. <see cref="TickableJobService"/> runs it.</summary>
public interface ITickableJob
{
    /// <summary>Seconds of game time between two runs.</summary>
    float TickInterval { get; }

    void Tick();
}
