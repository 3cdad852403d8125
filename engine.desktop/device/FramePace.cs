using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Keeps a loop to the device's frame rate and tells how long each round has taken.</summary>
/// <param name="isExact">Pictures have to come evenly, which keeps the processor busy for the last moments of each wait.
/// Where nobody looks a millisecond more or less is no matter.</param>
public sealed class FramePace(IDevice device, bool isExact = true)
{
    private long _last = Stopwatch.GetTimestamp();
    private long _due = Stopwatch.GetTimestamp();

    /// <summary>How often the screen changes its picture in a second; 0 where there is none, or it is unknown.</summary>
    public int ScreenRate { get; set; }

    /// <summary>Waits until the next frame is due.</summary>
    /// <param name="meanwhile">Called every other millisecond.</param>
    /// <returns>Seconds since the last call.</returns>
    public float Wait(Action? meanwhile = null)
    {
        _due += (long)(Stopwatch.Frequency / EvenRate(Math.Max(device.TargetFrameRate, 1), ScreenRate));
        // Asked once a round: a busy machine may hold the thread up at any point, and what is left below zero can't be slept.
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
    /// The wanted rate, or as little more as lets all pictures stay equally long: of 60 a second a screen of 75 would show every
    /// fourth twice as long as the others.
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
