namespace Vortane.Services.Matchmaking;

/// <summary>One search for a match.</summary>
public interface ITicket
{
    /// <summary>Empty when the search could not begin.</summary>
    string Id { get; }

    ITicketOptions Options { get; }
}

public interface ITicketData
{
    ITicket Ticket { get; }
    TicketStatus Status { get; }

    /// <summary>None until a match is found.</summary>
    MatchAssignment? Assignment { get; }
}

/// <summary>Where the match is played.</summary>
public sealed record MatchAssignment(string MatchId, string ServerIp, int? ServerPort);
