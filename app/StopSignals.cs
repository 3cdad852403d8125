using System.Runtime.InteropServices;

namespace App;

/// <summary>The signals by which the system or the terminal ends the program.</summary>
internal sealed class StopSignals
{
    /// <summary>Never disposed, because a late signal would then kill the program while it saves and closes its files.</summary>
    private static readonly List<PosixSignalRegistration> Heard = [];

    private readonly TaskCompletionSource _asked = new();

    public StopSignals()
    {
        // Ctrl+C and stopping a service end the program like closing its window. A second time, they kill it.
        Hear(PosixSignal.SIGINT, signal => signal.Cancel = _asked.TrySetResult());
        Hear(PosixSignal.SIGTERM, signal => signal.Cancel = _asked.TrySetResult());
        // A terminal that is closed sends this signal several times.
        Hear(PosixSignal.SIGHUP, signal =>
        {
            signal.Cancel = true;
            _asked.TrySetResult();
        });
        // Ctrl+Z would stop a battle with other players in it, who would all lose it.
        if (!OperatingSystem.IsWindows())
            Hear(PosixSignal.SIGTSTP, signal => signal.Cancel = true);
    }

    /// <summary>Completes when the program has to end.</summary>
    public Task Asked => _asked.Task;

    private static void Hear(PosixSignal signal, Action<PosixSignalContext> act) => Heard.Add(PosixSignalRegistration.Create(signal, act));
}
