using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Tells developers what the frames of a window take, and which part of them.</summary>
public sealed class FrameWatch
{
    private readonly double[] _parts = new double[Enum.GetValues<FramePart>().Length];
    private long _last;

    /// <summary>Raised after each frame. The time spent waiting for the next one is no part of it.</summary>
    public event Action? Ended;

    /// <summary>
    /// The graphics card works behind the program's back: its time shows up in whichever part has to wait for it. When
    /// this is set, each part waits for the card at its end and so tells its own time, which makes frames longer.
    /// </summary>
    public bool IsExact { get; set; }

    /// <summary>Milliseconds of the last frame.</summary>
    public double Total => _parts.Sum();

    internal OpenGl? Card { get; set; }

    /// <summary>Milliseconds that a part of the last frame has taken.</summary>
    public double this[FramePart part] => _parts[(int)part];

    internal void Begin()
    {
        Array.Clear(_parts);
        _last = Stopwatch.GetTimestamp();
    }

    /// <summary>All since the last end was this part; one that comes several times, as with several cameras, adds up.</summary>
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
