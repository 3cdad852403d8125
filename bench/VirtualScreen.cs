using System.Diagnostics;

namespace Bench;

/// <summary>A virtual screen, drawn by the processor, for machines without a screen.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process? _server;
    private readonly string? _display;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
            return;
        _server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x720x24", "-nolisten", "tcp"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        _display = $":{_server.StandardOutput.ReadLine()}";
    }

    /// <summary>Makes a program open its window on this screen.</summary>
    public void Lend(ProcessStartInfo program)
    {
        if (_display is not null)
            (program.Environment["DISPLAY"], program.Environment["LIBGL_ALWAYS_SOFTWARE"]) = (_display, "1");
    }

    public void Dispose()
    {
        _server?.Kill();
        _server?.Dispose();
    }
}
