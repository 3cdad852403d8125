namespace Vortane.Core;

/// <summary>Against which services the game runs, and how much it tells.</summary>
public sealed class NetworkMode : Asset
{
    [Authored] private string _environment = "";
    [Authored] private bool isDevMode;
    [Authored] private LogType _logLevel;

    /// <summary>The name of the backend's environment.</summary>
    public string Environment => _environment;

    public bool IsDevMode => isDevMode;

    /// <summary>The least severe kind of entries that the log keeps.</summary>
    public LogType LogLevel => _logLevel;
}
