namespace Vortane.Infrastructure;

/// <summary>A countdown that can be read and listened to, but not controlled.</summary>
public interface IReadOnlyTimer : IReadOnlyTickable
{
    event Action? Started;
    event Action? Paused;
    event Action? Stopped;
    event Action? Elapsed;

    TimeSpan Interval { get; }

    TimeSpan Passed { get; }

    /// <summary>Below zero when the last frame went beyond the end.</summary>
    TimeSpan Left { get; }

    /// <summary>Ends with the current countdown, whether it elapses or is stopped.</summary>
    Task Task { get; }

    bool IsPaused { get; }

    bool IsElapsed { get; }

    /// <summary>Whether it counts real time instead of game time.</summary>
    bool IgnoreTimeScale { get; }
}
