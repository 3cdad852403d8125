namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>
/// Plays the mission that the command line names with "-mission", else the first one. It expects no particular players,
/// only the number that "-players" gives.
/// </summary>
public sealed class CmdLineServerAllocationService(IDevice device, IConfigRepository configs) : IServerAllocationService
{
    public Task<IAllocationData?> AwaitAllocationAsync()
    {
        var missions = configs.GetByType<IMissionConfig>();
        var wanted = device.Option("-mission");
        if (wanted is null)
            return Allocate(missions.Values.First());
        return missions.TryGetValue(wanted, out var mission)
            ? Allocate(mission)
            : throw new ArgumentException($"There is no mission '{wanted}'. Known ones: {string.Join(", ", missions.Keys)}.");
    }

    private Task<IAllocationData?> Allocate(IMissionConfig mission)
    {
        var players = device.Option("-players") ?? "0";
        return int.TryParse(players, out var count) && count >= 0 && count <= mission.PlayersLimit
            ? Task.FromResult<IAllocationData?>(new ServerAllocationData(mission, [.. Enumerable.Repeat(new MatchPlayer(null), count)]))
            : throw new ArgumentException($"'{mission.Id}' can't be played by '{players}' players. It has places for {mission.PlayersLimit}.");
    }
}
