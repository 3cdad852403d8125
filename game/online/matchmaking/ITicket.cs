namespace Vortane.Services.Matchmaking;

/// <summary>One search for a match.</summary>
public interface ITicket
{
    /// <summary>Empty when the search could not begin.</summary>
    string Id { get; }

    ITicketOptions Options { get; }
}

/// <summary>Where the match is played.</summary>
public sealed record MatchAssignment(string MatchId, string ServerIp, int? ServerPort);
