using System.Collections.Concurrent;
using System.Diagnostics;

namespace App.Tests;

/// <summary>The built program in a process of its own, without a window.</summary>
internal sealed class BuiltProgram : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly Process _process;
    private readonly ConcurrentQueue<string> _lines = new();

    public BuiltProgram(params string[] arguments)
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        var program = Path.Combine(here.FullName, "../../../../../app/bin", here.Parent!.Name, here.Name, "Vortane.dll");
        _process = new Process { StartInfo = new ProcessStartInfo("dotnet", [program, .. arguments]) { RedirectStandardOutput = true, RedirectStandardError = true } };
        _process.OutputDataReceived += Hear;
        _process.ErrorDataReceived += Hear;
        _process.Start();
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
    }

    /// <summary>Waits until its output has contained a text this many times.</summary>
    public void WaitFor(string text, int times = 1) => Assert.True(
        SpinWait.SpinUntil(() => _lines.Count(line => line.Contains(text)) >= times, Patience),
        $"Waited in vain for '{text}'. The program said:\n{string.Join('\n', _lines)}");

    /// <summary>Stops it as the system stops a service, and returns its exit code.</summary>
    public int Stop() => Signal("TERM");

    /// <summary>As if the terminal that it was started from was closed: both the shell and the system send a signal.</summary>
    public int HangUp() => Signal("HUP", "HUP");

    private int Signal(params string[] names)
    {
        foreach (var name in names)
        {
            using var kill = Process.Start("kill", [$"-{name}", $"{_process.Id}"]);
            kill.WaitForExit();
        }

        return WaitForEnd();
    }

    public int WaitForEnd()
    {
        Assert.True(_process.WaitForExit(Patience), $"It does not end. It said:\n{string.Join('\n', _lines)}");
        return _process.ExitCode;
    }

    public void Dispose()
    {
        if (!_process.HasExited)
            _process.Kill();
        _process.Dispose();
    }

    private void Hear(object sender, DataReceivedEventArgs heard)
    {
        if (heard.Data is { } line)
            _lines.Enqueue(line);
    }
}
