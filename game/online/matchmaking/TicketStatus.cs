namespace Vortane.Services.Matchmaking;

/// <summary>The state of a search for a match; all values but one are final.</summary>
public enum TicketStatus : byte
{
    Failed = 0,
    Timeout = 1,
    InProgress = 2,
    Found = 3,
}
