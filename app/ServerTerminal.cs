using Engine;
using Vortane.Infrastructure;

namespace App;

/// <summary>
/// The terminal of a server shows how its battle goes to whoever has started it. The notes of single classes, several a
/// second, are only in the log file.
/// </summary>
internal sealed class ServerTerminal(ILogSink console) : ILogSink
{
    public void Write(LogEntry entry)
    {
        if (!LoggingHelper.IsNoteOfClass(entry))
            console.Write(entry);
    }
}
