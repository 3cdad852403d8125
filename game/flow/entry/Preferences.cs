using Engine;

namespace Vortane.Core;

/// <summary>The application's settings; one asset of them exists.</summary>
public sealed class Preferences : Asset
{
    [Authored] private int _targetFrameRate = 60;
    [Authored] private NetworkMode _networkMode = null!;
    [Authored] private AssetRef<ConfigsRepositoryAsset> _configRepository;
    [Authored] private string _preloadingLabel = "preloading";

    public NetworkMode NetworkMode
    {
        get => _networkMode;
        set => _networkMode = value;
    }

    /// <summary>The frame rate that the client asks the window for.</summary>
    public int TargetFrameRate => _targetFrameRate;

    public string Environment => _networkMode.Environment;

    public bool IsDevMode => _networkMode.IsDevMode || World.Current.Device.IsEditor || World.Current.Device.IsDebug;

    public LogSeverity LogLevel => _networkMode.LogLevel;

    public AssetRef<ConfigsRepositoryAsset> ConfigRepository => _configRepository;

    /// <summary>The label of what is downloaded before the game begins.</summary>
    public string PreloadingLabel => _preloadingLabel;
}
