namespace Vortane.Core;

/// <summary>Against which services the game runs, and how much it tells.</summary>
public sealed class NetworkMode : Asset
{
    [Authored] private string _environment = "";
    [Authored] private string _geoHost = "";
    [Authored] private bool isDevMode;
    [Authored] private LogType _logLevel;

    /// <summary>The name of the backend's environment.</summary>
    public string Environment => _environment;

    /// <summary>Who tells where the player is, as in "https://example.com"; nobody is asked where it is empty.</summary>
    public string GeoHost => _geoHost;

    public bool IsDevMode => isDevMode;

    /// <summary>The least severe kind of entries that the log keeps.</summary>
    public LogType LogLevel => _logLevel;
}
