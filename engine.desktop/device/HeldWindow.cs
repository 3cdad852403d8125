using System.Diagnostics;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// On Windows, the call that asks for input does not return while the player holds the window's title or edge, or has
/// its menu open. Meanwhile a timer of the system keeps the game running.
/// </summary>
internal sealed class HeldWindow : IDisposable
{
    private const uint Interval = 10;
    private static readonly TimeSpan UsualLook = TimeSpan.FromMilliseconds(50);

    private readonly Action _look, _frame;
    private readonly TimerCall _call;
    private nuint _timer;
    private long _lookBegan;
    private ExceptionDispatchInfo? _failure;

    /// <param name="look">Asks the system for input.</param>
    /// <param name="frame">The next frame of the game, without asking.</param>
    public HeldWindow(Action look, Action frame)
    {
        _look = look;
        _frame = frame;
        // The system keeps no reference to it.
        _call = GoOn;
        if (OperatingSystem.IsWindows())
            _timer = SetTimer(0, 0, Interval, _call);
    }

    private delegate void TimerCall(nint window, uint message, nuint timer, uint time);

    public void Look()
    {
        _lookBegan = Stopwatch.GetTimestamp();
        _look();
        _failure?.Throw();
    }

    public void Dispose()
    {
        if (_timer != 0)
            _ = KillTimer(0, _timer);
    }

    private void GoOn(nint window, uint message, nuint timer, uint time)
    {
        if (_failure is not null || Stopwatch.GetElapsedTime(_lookBegan) < UsualLook)
            return;
        try
        {
            _frame();
        }
        catch (Exception failure)
        {
            // An exception can't pass through the system's own code.
            _failure = ExceptionDispatchInfo.Capture(failure);
        }

        // Restarted after each frame: a frame can take longer than the interval, and then the next call would be due at
        // once. The system would call frame after frame and never return, even after the window was released.
        _ = KillTimer(0, _timer);
        _timer = SetTimer(0, 0, Interval, _call);
    }

    [DllImport("user32.dll")]
    private static extern nuint SetTimer(nint window, nuint timer, uint milliseconds, TimerCall call);

    [DllImport("user32.dll")]
    private static extern int KillTimer(nint window, nuint timer);
}
