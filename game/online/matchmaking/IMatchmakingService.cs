namespace Vortane.Services.Matchmaking;

/// <summary>Searches for a match on a dedicated server. Failures are not thrown, but shown in the ticket's status.</summary>
public interface IMatchmakingService
{
    Task<ITicket> CreateTicketAsync(ITicketOptions options);

    Task<ITicketData> GetTicketDataAsync(ITicket ticket);

    Task DeleteTicketAsync(ITicket ticket);
}
