namespace Vortane.Infrastructure.Services.DateTime;

/// <summary>The web servers to ask for the time. Any server works; without one the device's clock is used.</summary>
public sealed class RemoteTimeConfig : Asset
{
    [Authored] private string[] _hosts = [];

    /// <summary>Seconds between two tries.</summary>
    [Authored] private float _syncInterval = 5;

    /// <summary>Seconds.</summary>
    [Authored] private int _requestTimeout = 3;

    public IReadOnlyList<string> Hosts => _hosts;
    public float SyncInterval => _syncInterval;
    public int RequestTimeout => _requestTimeout;
}
