/*
 * Answers ITimer with fixed values, so starting, pausing or stopping it changes nothing and raises
 * no event.
 */
namespace Vortane.Infrastructure;

/// <summary>A timer that never runs.</summary>
public sealed class StubTimer : ITimer, IDisposable
{
    /// <summary>
    /// Handlers are dropped rather than stored, so the timer keeps no subscriber alive.
    /// </summary>
    public event Action? Started { add { } remove { } }
    public event Action? Paused { add { } remove { } }
    public event Action? Stopped { add { } remove { } }
    public event Action? Ticked { add { } remove { } }
    public event Action? Elapsed { add { } remove { } }

    public TimeSpan Interval => TimeSpan.Zero;

    public TimeSpan Passed => TimeSpan.Zero;

    public TimeSpan Left => TimeSpan.Zero;

    /// <summary>
    /// Already completed, so awaiting it continues at once although IsElapsed stays false.
    /// </summary>
    public Task Task => Task.CompletedTask;

    public bool IsPaused => false;

    public bool IsElapsed => false;

    public bool IgnoreTimeScale => false;

    public void Start()
    {
    }

    public void Pause()
    {
    }

    public void Stop()
    {
    }

    public void Dispose()
    {
    }
}
