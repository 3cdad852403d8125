namespace Vortane.Services.DGS;

/// <summary>Asks for more players while a match is running.</summary>
public interface IServerBackfillService
{
    int MaxPlayersNumber { set; }

    Task StartBackfillingAsync();

    Task StopBackfillingAsync();

    void AddPlayerToMatch(string playerId);

    void RemovePlayerFromMatch(string playerId);
}
