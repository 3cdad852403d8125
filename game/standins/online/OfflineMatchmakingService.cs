/*
 * Describes a search for a match: options go in, a ticket comes out, and the ticket is polled
 * until its status is no longer InProgress. The offline service answers every request with a
 * failed ticket, so the polling helper returns after its first round.
 */
namespace Vortane.Core;

public enum TicketStatus : byte
{
    Failed = 0,
    Timeout = 1,
    InProgress = 2,
    Found = 3,
}

public sealed record MatchPlayer(string Id);

/// <summary>
/// The port may be missing, so callers must handle null.
/// </summary>
public sealed record MatchAssignment(string MatchId, string ServerIp, int? ServerPort);

public sealed record TicketOptions(
    IMissionConfig SelectedMission,
    UnitConfig SelectedUnit,
    int UnitLevel,
    EquipmentDto? RangeWeapon,
    IReadOnlyList<EquipmentDto> Equipments,
    IReadOnlyDictionary<EquipmentType, int> EquipmentSlotLevels);

public interface ITicket;

public interface ITicketData
{
    TicketStatus Status { get; }
    MatchAssignment? Assignment { get; }
}

public interface IMatchmakingService
{
    Task<ITicket> CreateTicketAsync(TicketOptions options);
    Task<ITicketData> GetTicketDataAsync(ITicket ticket);
}

public static class MatchmakingServiceExtensions
{
    /// <summary>Asks again and again until the search has come to an end.</summary>
    public static async Task<ITicketData> GetTickedDataWithResultingStatusAsync(this IMatchmakingService service, ITicket ticket, int pollIntervalMilliseconds)
    {
        while (true)
        {
            // The wait comes before the status check, so even a final answer is returned one
            // interval late.
            var data = await service.GetTicketDataAsync(ticket);
            // Dividing by 1000.0 keeps fractions: 500 ms gives 0.5 s, where whole numbers would
            // give 0.
            await Wait.RealSeconds(pollIntervalMilliseconds / 1000.0);
            if (data.Status != TicketStatus.InProgress)
                return data;
        }
    }
}

/// <summary>Finds no match: there is nobody to ask.</summary>
public sealed class OfflineMatchmakingService : IMatchmakingService
{
    public Task<ITicket> CreateTicketAsync(TicketOptions options) => Task.FromResult<ITicket>(new Ticket());

    /// <summary>
    /// The given ticket is not looked at; a failed answer does not depend on it.
    /// </summary>
    public Task<ITicketData> GetTicketDataAsync(ITicket ticket) => Task.FromResult<ITicketData>(new Ticket());

    /// <summary>
    /// Serves both as the ticket and as its data, as there is no state to keep apart.
    /// </summary>
    private sealed class Ticket : ITicket, ITicketData
    {
        public TicketStatus Status => TicketStatus.Failed;
        public MatchAssignment? Assignment => null;
    }
}
