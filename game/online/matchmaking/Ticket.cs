namespace Vortane.Infrastructure.Services.Matchmaking;

/// <inheritdoc/>
public sealed record Ticket(string Id, ITicketOptions Options) : ITicket;

/// <summary>What the rules of the queue may know of a player.</summary>
public sealed class PlayerCustomData
{
    public string MissionId = "";
}
