namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>
/// Makes the sources of waves for spawners and keeps them informed about the number of players until the battle ends.
/// </summary>
public sealed class BotWaveSourceFacade(IDdaSystem ddaSystem) : IDisposable
{
    /// <summary>The newest one for each config.</summary>
    private readonly Dictionary<BotSpawnerConfig, BotWaveSource> _waveSources = [];

    public BotWaveSource CreateWaveSource(BotSpawnerConfig spawnerConfig)
    {
        var source = new BotWaveSource(spawnerConfig);
        _waveSources[spawnerConfig] = source;
        ddaSystem.RegisterService(source);
        return source;
    }

    public void Dispose()
    {
        foreach (var source in _waveSources.Values)
        {
            source.Dispose();
            ddaSystem.UnregisterService(source);
        }

        _waveSources.Clear();
    }
}
