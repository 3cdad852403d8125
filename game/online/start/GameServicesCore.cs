/*
 * Passes the environment from the preferences to the online core and waits until its start has
 * ended. An exception from the start is only logged, so the end of InitializeAsync means that the
 * attempt is over, not that the services run.
 */
namespace Vortane.Infrastructure.Services;

/// <summary>Starts the online services for the environment that the application's settings name.</summary>
public sealed class GameServicesCore(IOnlineCore online, Preferences preferences, ILogger<GameServicesCore> logger) : IGameServicesCore
{
    public async Task InitializeAsync()
    {
        logger.LogInfo("Starting services initialization.");
        var environment = preferences.Environment;
        logger.LogInfo($"Selected environment '{environment}'.");
        try
        {
            await online.Start(environment);
            logger.LogInfo("Services initialized.");
        }
        catch (Exception failure)
        {
            logger.LogError($"Initialization failed with error '{failure.Message}'");
        }
    }
}
