/*
 * Creates, polls and deletes matchmaking tickets through IOnlineMatchmaker, and turns exceptions
 * from those calls into warnings. GetTicketDataAsync writes the latest offer into a TicketData
 * kept by ticket identifier, so repeated polls usually return the same object, updated. The first
 * poll also starts a loop that empties this dictionary every 60 seconds until Dispose cancels it.
 */
namespace Vortane.Infrastructure.Services.Matchmaking;

/// <inheritdoc cref="IMatchmakingService"/>
public sealed class CloudMatchmakingService(
    IOnlineMatchmaker matchmaker, IPlayerIdStorage playerIdStorage, ILogger<CloudMatchmakingService> logger) : IMatchmakingService, IDisposable
{
    private const int AutoCleaningIntervalMilliseconds = 60000;
    private const string QueueName = "Default-Queue";

    private readonly Dictionary<string, TicketData> _ticketDatas = [];
    private CancellationTokenSource? _autoCleaningCts;

    public async Task<ITicket> CreateTicketAsync(ITicketOptions options)
    {
        try
        {
            // The search is for one player, and the identifier of the mission is the only thing
            // sent about them.
            var players = new Dictionary<string, object?> { [playerIdStorage.PlayerId ?? ""] = new PlayerCustomData { MissionId = options.SelectedMission.Id } };
            return new Ticket(await matchmaker.CreateTicket(players, QueueName), options);
        }
        catch (Exception failure)
        {
            Warn("An exception occured when trying to create ticket.", failure);
            return new Ticket("", options);
        }
    }

    public async Task<ITicketData> GetTicketDataAsync(ITicket ticket)
    {
        var data = GetOrCreateTicketData(ticket);
        try
        {
            FillTicketDataByStatusResponse(data, await matchmaker.GetOffer(ticket.Id));
        }
        catch (Exception failure)
        {
            // Failed is a final status, so GetTickedDataWithResultingStatusAsync stops polling
            // after one failed request. A later poll of the same ticket can still overwrite it.
            data.Status = TicketStatus.Failed;
            Warn($"An exception occured when trying to get ticket data with Id '{ticket.Id}'.", failure);
        }

        StartAutoCleaning();
        return data;
    }

    public async Task DeleteTicketAsync(ITicket ticket)
    {
        try
        {
            await matchmaker.DeleteTicket(ticket.Id);
        }
        catch (Exception failure)
        {
            Warn($"An exception occured when trying to delete ticket with Id '{ticket.Id}'.", failure);
        }
    }

    public void Dispose()
    {
        Cancellation.End(ref _autoCleaningCts);
        _ticketDatas.Clear();
    }

    private static void FillTicketDataByStatusResponse(TicketData data, MatchOffer? offer)
    {
        // No offer yet counts as a search in progress. A state that ToTicketStatus doesn't know
        // throws, which GetTicketDataAsync turns into Failed.
        data.Status = offer?.Search.ToTicketStatus() ?? TicketStatus.InProgress;
        // Found can only come from an offer, so offer is not null here. With another status,
        // Assignment keeps its former value.
        if (data.Status == TicketStatus.Found)
            data.Assignment = new MatchAssignment(offer!.MatchId, offer.ServerAddress, offer.ServerPort);
    }

    private TicketData GetOrCreateTicketData(ITicket ticket)
    {
        if (!_ticketDatas.TryGetValue(ticket.Id, out var data))
            _ticketDatas[ticket.Id] = data = new TicketData(ticket);
        return data;
    }

    private void StartAutoCleaning()
    {
        // One loop serves all tickets, so polls after the first return here while it runs.
        if (_autoCleaningCts is not null)
            return;
        _autoCleaningCts = new CancellationTokenSource();
        AutoCleaningRoutine(_autoCleaningCts.Token).Forget();
    }

    private async Task AutoCleaningRoutine(CancellationToken token)
    {
        // Entries of running searches are dropped too. The next poll makes a new TicketData, and a
        // caller who holds the old object no longer sees updates in it.
        while (!await Wait.RealSeconds(AutoCleaningIntervalMilliseconds / 1000.0, token).OrCancelled())
            _ticketDatas.Clear();
    }

    private void Warn(string message, Exception failure)
    {
        logger.LogWarning(message);
        logger.LogException(failure, LogLevel.Warning);
    }
}
