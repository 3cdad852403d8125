namespace Vortane.Services.Matchmaking;

/// <summary>How the search for a match stands; all but one are its end.</summary>
public enum TicketStatus : byte
{
    Failed = 0,
    Timeout = 1,
    InProgress = 2,
    Found = 3,
}
