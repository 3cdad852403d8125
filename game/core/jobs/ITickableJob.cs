namespace Vortane.Infrastructure;

/// <summary>A small task that is repeated regularly. <see cref="TickableJobService"/> runs it.</summary>
public interface ITickableJob
{
    /// <summary>Seconds of game time between two runs.</summary>
    float TickInterval { get; }

    void Tick();
}
