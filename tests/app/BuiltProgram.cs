using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace App.Tests;

/// <summary>The built program in a process of its own, without a window.</summary>
internal sealed class BuiltProgram : IDisposable
{
    private const int HangUpSignal = 1, StopSignal = 15, DefaultAction = 0;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly Process _process;
    private readonly ConcurrentQueue<string> _lines = new();

    public BuiltProgram(params string[] arguments)
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        var program = Path.Combine(here.FullName, "../../../../../app/bin", here.Parent!.Name, here.Name, "Vortane.dll");
        _process = new Process { StartInfo = new ProcessStartInfo("dotnet", [program, .. arguments]) { RedirectStandardOutput = true, RedirectStandardError = true } };
        _process.OutputDataReceived += OnReceived;
        _process.ErrorDataReceived += OnReceived;
        Start();
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
    }

    /// <summary>Waits until its output has contained a text this many times.</summary>
    public void WaitFor(string text, int times = 1) => Assert.True(
        SpinWait.SpinUntil(() => _lines.Count(line => line.Contains(text)) >= times, Patience),
        $"Waited in vain for '{text}'. The program said:\n{string.Join('\n', _lines)}");

    /// <summary>Stops it as the system stops a service, and returns its exit code.</summary>
    public int Stop()
    {
        _ = kill(_process.Id, StopSignal);
        return WaitForEnd();
    }

    /// <summary>As if the terminal that it was started from was closed: signals come from the shell and from the system, some while it already ends.</summary>
    public int HangUp()
    {
        SpinWait.SpinUntil(() => kill(_process.Id, HangUpSignal) != 0 || _process.HasExited, Patience);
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

    /// <summary>Under nohup, tests ignore the signal of a closed terminal, and a program that they start would inherit that.</summary>
    private void Start()
    {
        if (OperatingSystem.IsWindows())
        {
            _process.Start();
            return;
        }

        var inherited = signal(HangUpSignal, DefaultAction);
        _process.Start();
        _ = signal(HangUpSignal, inherited);
    }

    private void OnReceived(object sender, DataReceivedEventArgs received)
    {
        if (received.Data is { } line)
            _lines.Enqueue(line);
    }

    [DllImport("libc")]
    private static extern int kill(int process, int signal);

    [DllImport("libc")]
    private static extern nint signal(int signal, nint action);
}
