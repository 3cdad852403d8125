using Engine;

namespace Vortane.Core;

/// <summary>One environment that the game can run against. Compared by identity.</summary>
public sealed class NetworkMode : Asset
{
    [Authored] private string _environment = "";
    [Authored] private bool isDevMode;
    [Authored] private LogSeverity _logLevel = LogSeverity.Log;

    public string Environment => _environment;
    public bool IsDevMode => isDevMode;
    public LogSeverity LogLevel => _logLevel;
}
