namespace Vortane.Core;

/// <summary>Which services the game runs against, and how much it logs.</summary>
public sealed class NetworkMode : Asset
{
    [Authored] private string _environment = "";
    [Authored] private string _geoHost = "";
    [Authored] private bool isDevMode;
    [Authored] private LogType _logLevel;

    /// <summary>The name of the backend's environment.</summary>
    public string Environment => _environment;

    /// <summary>
    /// The web service that tells where the player is, as in "https://example.com"; none is asked when it is empty.
    /// </summary>
    public string GeoHost => _geoHost;

    public bool IsDevMode => isDevMode;

    /// <summary>The least severe entries that the log keeps.</summary>
    public LogType LogLevel => _logLevel;
}
