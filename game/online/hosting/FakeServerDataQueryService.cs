/*
 * Discards the mission and the player count it is given; the start returns a completed task, so
 * the caller goes on at once.
 */
namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Answers no queries.</summary>
public sealed class FakeServerDataQueryService : IServerDataQueryService
{
    public IMissionConfig? CurrentMission
    {
        set { }
    }

    public int CurrentPlayersNumber
    {
        set { }
    }

    public Task StartQueryingAsync() => Task.CompletedTask;

    public void StopQuerying()
    {
    }
}
