using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Keeps the screen from going dark. Windows has a call for it; elsewhere a small program of the system does it, which
/// ends by itself with this one.
/// </summary>
internal sealed class ScreenSleep : IDisposable
{
    private const uint Continuous = 0x80000000, DisplayRequired = 2;

    private bool _isHeldOff;
    private Process? _helper;

    public void HoldOff(bool wanted)
    {
        if (_isHeldOff == wanted)
            return;
        _isHeldOff = wanted;
        if (OperatingSystem.IsWindows())
        {
            _ = SetThreadExecutionState(Continuous | (wanted ? DisplayRequired : 0));
            return;
        }

        _helper?.Kill(entireProcessTree: true);
        _helper?.Dispose();
        _helper = wanted ? Start() : null;
    }

    public void Dispose() => HoldOff(false);

    private static Process? Start()
    {
        var own = Environment.ProcessId.ToString();
        var start = OperatingSystem.IsMacOS()
            ? new ProcessStartInfo("caffeinate", ["-d", "-w", own])
            : new ProcessStartInfo("systemd-inhibit", ["--what=idle", "--who=Game", "--why=Playing", "tail", $"--pid={own}", "-f", "/dev/null"]);
        start.RedirectStandardError = start.RedirectStandardOutput = true;
        try
        {
            return Process.Start(start);
        }
        catch (Win32Exception)
        {
            // Without such a program, the system's settings for the screen apply.
            return null;
        }
    }

    [DllImport("kernel32.dll")]
    private static extern uint SetThreadExecutionState(uint state);
}
