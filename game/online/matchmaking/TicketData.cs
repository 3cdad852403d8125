/*
 * Holds the changing state of one search, which CloudMatchmakingService writes and callers read
 * through ITicketData.
 */
namespace Vortane.Infrastructure.Services.Matchmaking;

/// <inheritdoc/>
public sealed class TicketData(ITicket ticket) : ITicketData
{
    public ITicket Ticket { get; } = ticket;
    public TicketStatus Status { get; set; } = TicketStatus.InProgress;
    public MatchAssignment? Assignment { get; set; }
}
