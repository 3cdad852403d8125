namespace Vortane.Core;

/// <summary>The settings of the application, not of the player.</summary>
public sealed class Preferences : Asset
{
    [Authored] private int _targetFrameRate = 60;
    [Authored] private NetworkMode _networkMode = null!;
    [Authored] private AssetRef<ConfigsRepositoryAsset> _configRepository = new();
    [Authored] private string _preloadingLabel = "preloading";

    public NetworkMode NetworkMode
    {
        get => _networkMode;
        set => _networkMode = value;
    }

    public int TargetFrameRate => _targetFrameRate;

    public string Environment => NetworkMode.Environment;

    /// <summary>Builds for developers and runs inside a tool are always in developer mode.</summary>
    public bool IsDevMode => NetworkMode.IsDevMode || World.Current.Device is { IsEditor: true } or { IsDebug: true };

    public LogType LogLevel => NetworkMode.LogLevel;

    public AssetRef<ConfigsRepositoryAsset> ConfigRepository => _configRepository;

    /// <summary>Names the assets that the client downloads when it starts.</summary>
    public string PreloadingLabel => _preloadingLabel;
}
