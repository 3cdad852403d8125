/*
 * Defines what the server can do with a battle mode, and a survival mode whose run waits on a
 * condition that is never true, so only the cancellation token ends it.
 */
namespace Vortane.Core;

public interface IServerBattleMode : IDisposable
{
    void Initialize();
    Task RunAsync(CancellationToken cancellationToken);
}

/// <summary>A battle without enemies: it lasts until it is left.</summary>
public sealed class ServerSurvivalMode(SurvivalModeConfig config) : IServerBattleMode
{
    public SurvivalModeConfig Config { get; } = config;

    public void Initialize() { }

    public async Task RunAsync(CancellationToken cancellationToken) => await Wait.Until(() => false, cancellationToken);

    public void Dispose() { }
}
