using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Runs a loop at the device's frame rate and measures the time of each round.</summary>
/// <param name="isExact">
/// Whether frames have to be exactly evenly spaced, which keeps the processor busy at the end of each wait. Without a
/// window, a millisecond doesn't matter.
/// </param>
public sealed class FramePace(IDevice device, bool isExact = true)
{
    private long _last = Stopwatch.GetTimestamp();
    private long _due = Stopwatch.GetTimestamp();

    /// <summary>The number of pictures that the screen shows in a second; 0 if there is no screen or this is unknown.</summary>
    public int ScreenRate { get; set; }

    /// <summary>Waits until the next frame is due.</summary>
    /// <param name="meanwhile">Called every other millisecond.</param>
    /// <returns>Seconds since the last call.</returns>
    public float Wait(Action? meanwhile = null)
    {
        _due += (long)(Stopwatch.Frequency / EvenRate(Math.Max(device.TargetFrameRate, 1), ScreenRate));
        // The value is read once in each round, because a busy machine can stop the thread at any point, and a negative
        // time can't be waited for.
        while (Remaining is var left && left > TimeSpan.FromMilliseconds(2))
        {
            Thread.Sleep(isExact ? TimeSpan.FromMilliseconds(1) : left);
            meanwhile?.Invoke();
        }

        // Sleeping is not exact enough for the rest.
        while (isExact && Remaining > TimeSpan.Zero)
            Thread.SpinWait(20);
        var now = Stopwatch.GetTimestamp();
        // A loop that is late begins its rhythm anew instead of catching up.
        _due = Math.Max(_due, now - Stopwatch.Frequency / 100);
        var seconds = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return (float)seconds;
    }

    /// <summary>
    /// The wanted rate, or the next higher one with which all pictures are shown equally long. With 60 pictures a
    /// second, a screen with 75 would show every fourth one twice as long as the others.
    /// </summary>
    internal static double EvenRate(int wanted, int screen)
    {
        // Windows rounds down: it reports 74 for 74.97 and 143 for 143.98.
        if (!IsUsual(screen) && IsUsual(screen + 1))
            screen++;
        return screen > wanted ? screen / Math.Floor((double)screen / wanted) : wanted;

        static bool IsUsual(int rate) => rate % 5 == 0 || rate % 12 == 0;
    }

    private TimeSpan Remaining => Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), _due);
}
