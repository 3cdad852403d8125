/*
 * Starts backfilling, waits for the given time in real seconds and then stops it; 1500
 * milliseconds become 1.5 seconds.
 */
namespace Vortane.Services.DGS;

public static class BackfillServiceExtensions
{
    /// <summary>Asks for more players for a limited time.</summary>
    public static async Task StartBackfillingAsync(this IServerBackfillService service, int backfillMilliseconds)
    {
        await service.StartBackfillingAsync();
        await Wait.RealSeconds(backfillMilliseconds / 1000.0).OrCancelled();
        await service.StopBackfillingAsync();
    }
}
