using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Keeps a loop to the device's frame rate and tells how long each round has taken.</summary>
public sealed class FramePace(IDevice device)
{
    private long _last = Stopwatch.GetTimestamp();
    private long _due = Stopwatch.GetTimestamp();

    /// <summary>Waits until the next frame is due.</summary>
    /// <param name="meanwhile">Called every other millisecond.</param>
    /// <returns>Seconds since the last call.</returns>
    public float Wait(Action? meanwhile = null)
    {
        _due += Stopwatch.Frequency / Math.Max(device.TargetFrameRate, 1);
        while (Remaining > TimeSpan.FromMilliseconds(2))
        {
            Thread.Sleep(1);
            meanwhile?.Invoke();
        }

        // Sleeping is not exact enough for the rest.
        while (Remaining > TimeSpan.Zero)
            Thread.SpinWait(20);
        var now = Stopwatch.GetTimestamp();
        // Who is late begins anew instead of hurrying after.
        _due = Math.Max(_due, now - Stopwatch.Frequency / 100);
        var seconds = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return (float)seconds;
    }

    private TimeSpan Remaining => Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), _due);
}
