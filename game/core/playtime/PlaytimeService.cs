namespace Vortane.Infrastructure;

/// <summary>
/// Adds up how long the player has played, over all runs. It is saved every ten seconds and at the end, so a kill
/// costs ten seconds at most.
/// </summary>
public sealed class PlaytimeService
{
    private const string PlaytimeKey = "Playtime";
    private const float SaveInterval = 10;

    private readonly ILocalDataProvider _localDataProvider;
    private readonly World _world;
    private readonly float _lastLoadedPlaytime;

    public PlaytimeService(ILocalDataProvider localDataProvider, World world)
    {
        _localDataProvider = localDataProvider;
        _world = world;
        _lastLoadedPlaytime = Load().playtime;
        SaveLoop().Forget();
        world.Quitting += SavePlaytime;
    }

    /// <summary>Seconds of all runs. Every call saves them too.</summary>
    public float GetPlayTime()
    {
        SavePlaytime();
        return GetPlayTimeWithoutNotify();
    }

    /// <summary>Seconds of all runs, for frequent callers.</summary>
    public float GetPlayTimeWithoutNotify() => _lastLoadedPlaytime + (float)_world.Clock.RealNow;

    public void SavePlaytime() => SavePlaytime(GetPlayTimeWithoutNotify());

    public void SavePlaytime(float playtime)
    {
        var data = Load();
        data.playtime = playtime;
        _localDataProvider.Set(PlaytimeKey, data);
    }

    private PlaytimeData Load() => _localDataProvider.Get<PlaytimeData>(PlaytimeKey) ?? new PlaytimeData();

    private async Task SaveLoop()
    {
        while (true)
        {
            await Wait.Seconds(SaveInterval);
            if (_world.IsQuitting)
                return;
            SavePlaytime();
        }
    }
}
