/*
 * Accepts the player limit and the backfill calls without keeping or doing anything; the tasks are
 * already complete, so awaiting them doesn't delay the caller.
 */
namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Requests no further players.</summary>
public sealed class FakeServerBackfillService : IServerBackfillService
{
    public int MaxPlayersNumber
    {
        set { }
    }

    public Task StartBackfillingAsync() => Task.CompletedTask;

    public Task StopBackfillingAsync() => Task.CompletedTask;

    public void AddPlayerToMatch(string playerId)
    {
    }

    public void RemovePlayerFromMatch(string playerId)
    {
    }
}
