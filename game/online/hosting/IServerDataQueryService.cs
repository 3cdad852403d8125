namespace Vortane.Services.DGS;

/// <summary>Tells whoever asks what a dedicated server plays, and with how many.</summary>
public interface IServerDataQueryService
{
    IMissionConfig? CurrentMission { set; }
    int CurrentPlayersNumber { set; }

    Task StartQueryingAsync();

    void StopQuerying();
}
