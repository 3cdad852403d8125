using System.Runtime.InteropServices;

namespace App;

/// <summary>The signals by which the system or the terminal ends the program.</summary>
internal sealed class StopSignals
{
    /// <summary>Never disposed, because a late signal would then kill the program while it saves and closes its files.</summary>
    private static readonly List<PosixSignalRegistration> Handlers = [];

    private readonly TaskCompletionSource _asked = new();

    public StopSignals()
    {
        // Ctrl+C and stopping a service end the program like closing its window. A second time, they kill it.
        Handle(PosixSignal.SIGINT, signal => signal.Cancel = _asked.TrySetResult());
        Handle(PosixSignal.SIGTERM, signal => signal.Cancel = _asked.TrySetResult());
        // A terminal that is closed sends this signal several times.
        Handle(PosixSignal.SIGHUP, signal =>
        {
            signal.Cancel = true;
            _asked.TrySetResult();
        });
        // Ctrl+Z would stop a battle with other players in it, who would all lose it.
        if (!OperatingSystem.IsWindows())
            Handle(PosixSignal.SIGTSTP, signal => signal.Cancel = true);
    }

    /// <summary>Completes when the program has to end.</summary>
    public Task Asked => _asked.Task;

    private static void Handle(PosixSignal signal, Action<PosixSignalContext> act) => Handlers.Add(PosixSignalRegistration.Create(signal, act));
}
