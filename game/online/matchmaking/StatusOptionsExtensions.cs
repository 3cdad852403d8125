/*
 * Translates the matchmaker's search state one to one into TicketStatus, and throws for a value it
 * doesn't list, which CloudMatchmakingService then shows as a failed ticket.
 */
namespace Vortane.Infrastructure.Services.Matchmaking;

public static class StatusOptionsExtensions
{
    public static TicketStatus ToTicketStatus(this MatchSearch options) => options switch
    {
        MatchSearch.Timeout => TicketStatus.Timeout,
        MatchSearch.Failed => TicketStatus.Failed,
        MatchSearch.InProgress => TicketStatus.InProgress,
        MatchSearch.Found => TicketStatus.Found,
        _ => throw new ArgumentOutOfRangeException(nameof(options), options, $"Mapping from {nameof(MatchSearch)} '{options}' to TicketStatus not implemented."),
    };
}
