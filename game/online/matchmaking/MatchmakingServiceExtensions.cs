/*
 * Waits for a search to end by asking the service repeatedly until the status is Failed, Timeout
 * or Found, so only InProgress keeps it going.
 */
namespace Vortane.Services.Matchmaking;

public static class MatchmakingServiceExtensions
{
    /// <summary>Polls until the search has ended.</summary>
    public static async Task<ITicketData> GetTickedDataWithResultingStatusAsync(this IMatchmakingService service, ITicket ticket, int pollIntervalMilliseconds)
    {
        ITicketData? data = null;
        while (data is null || !data.HasResultingStatus())
        {
            data = await service.GetTicketDataAsync(ticket);
            // The pause follows the final answer too; 2000 gives 2 seconds.
            await Wait.RealSeconds(pollIntervalMilliseconds / 1000.0);
        }

        return data;
    }

    public static bool HasResultingStatus(this ITicketData data) => data.Status is TicketStatus.Failed or TicketStatus.Timeout or TicketStatus.Found;
}
