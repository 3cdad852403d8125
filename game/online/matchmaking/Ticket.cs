namespace Vortane.Infrastructure.Services.Matchmaking;

/// <inheritdoc/>
public sealed record Ticket(string Id, ITicketOptions Options) : ITicket;

/// <inheritdoc/>
public sealed class TicketData(ITicket ticket) : ITicketData
{
    public ITicket Ticket { get; } = ticket;
    public TicketStatus Status { get; set; } = TicketStatus.InProgress;
    public MatchAssignment? Assignment { get; set; }
}

/// <summary>What the rules of the queue may know of a player.</summary>
public sealed class PlayerCustomData
{
    public string MissionId = "";
}
