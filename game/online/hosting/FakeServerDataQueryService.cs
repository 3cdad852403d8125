namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Answers nobody.</summary>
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
