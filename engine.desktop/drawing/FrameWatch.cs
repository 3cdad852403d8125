using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Shows developers the time of a window's frames and of each part of them.</summary>
public sealed class FrameWatch
{
    private readonly double[] _parts = new double[Enum.GetValues<FramePart>().Length];
    private long _last;
    private double _between;

    /// <summary>Raised after each frame. The time spent waiting for the next one is no part of it.</summary>
    public event Action? Ended;

    /// <summary>
    /// The graphics card works asynchronously, so its time is added to whichever part has to wait for it. If this is
    /// set, each part waits for the card at its end, so its time is exact, but frames take longer.
    /// </summary>
    public bool IsExact { get; set; }

    /// <summary>The time of the last frame in milliseconds.</summary>
    public double Total => _parts.Sum();

    internal OpenGl? Card { get; set; }

    /// <summary>The time of a part of the last frame in milliseconds.</summary>
    public double this[FramePart part] => _parts[(int)part];

    internal void Begin()
    {
        Array.Clear(_parts);
        (_parts[(int)FramePart.Game], _between) = (_between, 0);
        _last = Stopwatch.GetTimestamp();
    }

    /// <summary>Runs work of the game between two frames. It delays the next one, so its time is added to that one.</summary>
    internal void RunBetween(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        _between += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>
    /// Ends a part, which began at the end of the last one. If there are several of the same kind, as with several
    /// cameras, their times are added up.
    /// </summary>
    internal void End(FramePart part)
    {
        if (IsExact)
            Card?.Finish();
        var now = Stopwatch.GetTimestamp();
        _parts[(int)part] += Stopwatch.GetElapsedTime(_last, now).TotalMilliseconds;
        _last = now;
        if (part == FramePart.Showing)
            Ended?.Invoke();
    }
}
