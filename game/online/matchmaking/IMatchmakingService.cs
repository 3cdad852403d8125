namespace Vortane.Services.Matchmaking;

/// <summary>Looks for a match on a dedicated server. No failure reaches the caller: it shows in the ticket's status.</summary>
public interface IMatchmakingService
{
    Task<ITicket> CreateTicketAsync(ITicketOptions options);

    Task<ITicketData> GetTicketDataAsync(ITicket ticket);

    Task DeleteTicketAsync(ITicket ticket);
}
