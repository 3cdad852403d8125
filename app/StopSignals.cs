using System.Runtime.InteropServices;

namespace App;

/// <summary>What the system and the terminal say to the program about its end.</summary>
internal sealed class StopSignals : IDisposable
{
    private readonly TaskCompletionSource _asked = new();
    private readonly List<PosixSignalRegistration> _heard = [];

    public StopSignals()
    {
        // Ctrl+C and a stopped service end it as the window's cross does; a second time they kill it.
        Hear(PosixSignal.SIGINT, signal => signal.Cancel = _asked.TrySetResult());
        Hear(PosixSignal.SIGTERM, signal => signal.Cancel = _asked.TrySetResult());
        // A terminal that is closed says so several times.
        Hear(PosixSignal.SIGHUP, signal =>
        {
            signal.Cancel = true;
            _asked.TrySetResult();
        });
        // Ctrl+Z would stop a battle with other players in it, who would all lose it.
        if (!OperatingSystem.IsWindows())
            Hear(PosixSignal.SIGTSTP, signal => signal.Cancel = true);
    }

    /// <summary>Done when the program shall end.</summary>
    public Task Asked => _asked.Task;

    public void Dispose() => _heard.ForEach(signal => signal.Dispose());

    private void Hear(PosixSignal signal, Action<PosixSignalContext> act) => _heard.Add(PosixSignalRegistration.Create(signal, act));
}
