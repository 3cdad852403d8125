namespace Vortane.Services.DGS;

/// <summary>Answers queries about what a dedicated server plays, and with how many players.</summary>
public interface IServerDataQueryService
{
    IMissionConfig? CurrentMission { set; }
    int CurrentPlayersNumber { set; }

    Task StartQueryingAsync();

    void StopQuerying();
}
