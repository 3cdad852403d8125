namespace Vortane.Infrastructure;

/// <summary>A countdown to look at and listen to.</summary>
public interface IReadOnlyTimer : IReadOnlyTickable
{
    event Action? Started;
    event Action? Paused;
    event Action? Stopped;
    event Action? Elapsed;

    TimeSpan Interval { get; }

    TimeSpan Passed { get; }

    /// <summary>Below zero once the last frame has gone beyond the end.</summary>
    TimeSpan Left { get; }

    /// <summary>Ends with the present countdown, however that ends.</summary>
    Task Task { get; }

    bool IsPaused { get; }

    bool IsElapsed { get; }

    /// <summary>Whether it counts real time instead of game time.</summary>
    bool IgnoreTimeScale { get; }
}
