namespace Vortane.Services.Matchmaking;

public interface ITicketData
{
    ITicket Ticket { get; }
    TicketStatus Status { get; }

    /// <summary>None until a match is found.</summary>
    MatchAssignment? Assignment { get; }
}
