/*
 * Starts a battle server without any screens: it initialises configuration and services, then
 * enters ServerBattleState. Nothing is retried; an exception reaches GameStartup.BootServer, which
 * requests the shutdown.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The first state of a dedicated battle server.</summary>
public sealed class GameServerBootState(
    World world,
    Preferences preferences,
    IStateMachine stateMachine,
    IConfigRepository configRepository,
    IGameServicesCore gameServices,
    ILogger<GameServerBootState> logger) : IState
{
    public async Task EnterAsync()
    {
        // Set first, so that the filter already applies to the line below.
        world.Log.Filter = preferences.LogLevel;
        logger.LogInfo("Server starting up.");
        await InitializeAsync();
        await stateMachine.EnterAsync<ServerBattleState>();
    }

    public Task ExitAsync() => Task.CompletedTask;

    private async Task InitializeAsync()
    {
        await configRepository.InitializeAsync();
        await gameServices.InitializeAsync();
    }
}
